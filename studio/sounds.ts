/**
 * Composes a short tune from a number and writes it as a WAV file with one channel of 16-bit
 * samples. Notes are added one over another into a single float buffer, which is turned into whole
 * numbers at the end. Nothing is random, so the same number and length give the same bytes.
 */
const RATE = 11025;
const HEADER = 44;
/** Steps of a scale in which every order of notes sounds well. */
const STEPS = [0, 2, 4, 7, 9, 12, 14, 16];
const BEAT = 0.3;

/** The size of a sound file of that length. */
export const soundSize = (seconds: number) => HEADER + seconds * RATE * 2;

function pluck(tune: Float32Array, at: number, pitch: number, loudness: number) {
  const from = Math.floor(at * RATE);
  const length = Math.min(tune.length - from, Math.floor(1.4 * RATE));
  const turn = (2 * Math.PI * pitch) / RATE;
  for (let i = 0; i < length; i++) {
    // The rise over the first 60 samples and the fall to zero at the end keep a note from
    // clicking.
    const fade = Math.exp((-3.5 * i) / RATE) * Math.min(1, i / 60) * (1 - i / length);
    tune[from + i] =
      (tune[from + i] ?? 0) + loudness * fade * (Math.sin(turn * i) + 0.3 * Math.sin(2 * turn * i));
  }
}

/** A quiet tune of plucked notes as WAV, another one for each number. */
export function drawSound(number: number, seconds: number): Buffer {
  const tune = new Float32Array(seconds * RATE);
  const root = 196 * 2 ** ((number % 12) / 12);
  for (let beat = 0, place = number; beat * BEAT < seconds - 0.5; beat++) {
    place += ((beat * 7 + number * 3) % 5) - 2;
    // The place can fall below zero, where % stays negative: -3 becomes 5 and picks step 12.
    const step = STEPS[((place % STEPS.length) + STEPS.length) % STEPS.length] ?? 0;
    if ((beat + number) % 7) pluck(tune, beat * BEAT, root * 2 ** (step / 12), 0.22);
    if (beat % 4 === 0) pluck(tune, beat * BEAT, root / (beat % 8 ? 1.5 : 2), 0.25);
  }
  const file = Buffer.alloc(soundSize(seconds));
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(file.length - HEADER, 40);
  tune.forEach((value, i) => {
    // Overlapping notes add up, and writeInt16LE throws on a value out of range, hence the limits.
    file.writeInt16LE(Math.round(32767 * Math.max(-1, Math.min(1, value))), HEADER + i * 2);
  });
  return file;
}
