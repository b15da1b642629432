/*
 * Builds an MP4 file byte by byte, with no encoder. Ten samples make a second: every 50th is a
 * whole uncompressed picture, and those between are a few bytes that repeat it. `Bits` and `unit`
 * write the H.264 data, `box` nests the parts of the container, and `index` tells a player where
 * the samples lie. The slices rely on the settings in SEQUENCE and PICTURE, so these must change
 * together.
 */
import { draw } from './drawing.ts';

const WIDTH = 256;
const HEIGHT = 144;
/** Pictures are coded in squares of 16 by 16. */
const SQUARES = (WIDTH / 16) * (HEIGHT / 16);
const RATE = 10;
const SLIDE_SECONDS = 5;

/** Writes the codes of which H.264 is made. */
class Bits {
  bytes: number[] = [];
  private left = 0;

  /**
   * Writes the highest bit first. `left` counts the free bits of the last byte, and at 0 a new
   * byte is opened.
   */
  fixed(count: number, value: number) {
    for (let bit = count - 1; bit >= 0; bit--) {
      if (this.left === 0) {
        this.bytes.push(0);
        this.left = 8;
      }
      this.left -= 1;
      const last = this.bytes.length - 1;
      this.bytes[last] = (this.bytes[last] ?? 0) | (((value >> bit) & 1) << this.left);
    }
    return this;
  }

  /** Numbers of any size, the small ones in the fewest bits. */
  numbers(...values: number[]) {
    // The value 3 is written as 4, binary 100, in 2 * 2 + 1 = 5 bits: 00100. The leading zeros
    // tell a reader the length.
    for (const value of values) this.fixed(2 * Math.floor(Math.log2(value + 1)) + 1, value + 1);
    return this;
  }

  align() {
    this.left = 0;
    return this;
  }

  /**
   * The 1 marks the end of the data, so that the zeros filling the last byte are not read as part
   * of it.
   */
  end = () => this.fixed(1, 1).align().bytes;
}

/** A unit of the stream, in which a 3 keeps data from looking like the start of the next. */
function unit(header: number, data: number[]): Buffer {
  const out = [header];
  let zeros = 0;
  for (const byte of data) {
    // The bytes 0 0 1 go out as 0 0 3 1, and a reader drops the 3 again.
    if (zeros >= 2 && byte <= 3) {
      out.push(3);
      zeros = 0;
    }
    out.push(byte);
    zeros = byte === 0 ? zeros + 1 : 0;
  }
  return Buffer.from(out);
}

/**
 * The second number, 0, gives picture counters four bits, which is why the slices write theirs
 * with fixed(4) and wrap at 16. The three bytes at the start are repeated in the `avcC` box of
 * `index` and must agree with it.
 */
const SEQUENCE = unit(
  0x67,
  new Bits()
    .fixed(24, 0x42c01e)
    .numbers(0, 0, 2, 1)
    .fixed(1, 0)
    .numbers(WIDTH / 16 - 1, HEIGHT / 16 - 1)
    .fixed(4, 0b1100)
    .end(),
);
const PICTURE = unit(
  0x68,
  new Bits().numbers(0, 0).fixed(2, 0).numbers(0, 0, 0).fixed(3, 0).numbers(0, 0, 0).fixed(3, 0b100).end(),
);

/** A whole picture, its samples as they are. */
function slide(name: string, number: number): Buffer {
  const pixels = draw(name, WIDTH, HEIGHT);
  const mixed = (
    x: number,
    y: number,
    [red, green, blue, base]: readonly [number, number, number, number],
  ) => {
    const at = (y * WIDTH + x) * 3;
    const sum = red * (pixels[at] ?? 0) + green * (pixels[at + 1] ?? 0) + blue * (pixels[at + 2] ?? 0);
    // The weights are in 256ths. White gives 16 + 220 * 255 / 256, rounded to 235, for brightness.
    return Math.round(base + sum / 256);
  };
  // Two whole pictures in a row need different ids, so `number % 2` alternates between 0 and 1.
  const bits = new Bits()
    .numbers(0, 7, 0)
    .fixed(4, 0)
    .numbers(number % 2)
    .fixed(2, 0)
    .numbers(0, 1);
  for (let square = 0; square < SQUARES; square++) {
    const left = (square % (WIDTH / 16)) * 16;
    const top = Math.floor(square / (WIDTH / 16)) * 16;
    // Type 25 announces raw samples, which must begin on a whole byte: 256 of brightness, then 64
    // for each of two colours, taken from every second pixel both ways.
    bits.numbers(25).align();
    for (let i = 0; i < 256; i++) bits.bytes.push(mixed(left + (i % 16), top + (i >> 4), [66, 129, 25, 16]));
    for (const colour of [[-38, -74, 112, 128] as const, [112, -94, -18, 128] as const]) {
      for (let i = 0; i < 64; i++) bits.bytes.push(mixed(left + (i % 8) * 2, top + (i >> 3) * 2, colour));
    }
  }
  return unit(0x65, bits.end());
}

/** The picture before once more. */
const still = (place: number) =>
  unit(
    0x41,
    new Bits()
      .numbers(0, 5, 0)
      .fixed(4, place % 16)
      .fixed(3, 0)
      .numbers(0, 1, SQUARES)
      .end(),
  );

const int = (...values: number[]) => {
  const out = Buffer.alloc(values.length * 4);
  values.forEach((value, i) => {
    out.writeUInt32BE(value, i * 4);
  });
  return out;
};
const short = (...values: number[]) => Buffer.from(values.flatMap(value => [value >> 8, value & 255]));

function box(name: string, ...parts: Buffer[]): Buffer {
  const body = Buffer.concat(parts);
  // The length counts its own four bytes and the four of the name.
  return Buffer.concat([int(body.length + 8), Buffer.from(name), body]);
}

const MATRIX = int(0x10000, 0, 0, 0, 0x10000, 0, 0, 0, 0x40000000);

function index(samples: Buffer[], start: number): Buffer {
  const length = samples.length;
  // Samples are numbered from 1, so the whole pictures are 1, 51, 101 and so on. Players can start
  // decoding at these.
  const slides = samples.flatMap((_, i) => (i % (RATE * SLIDE_SECONDS) === 0 ? [i + 1] : []));
  const config = Buffer.concat([
    Buffer.from([1, 0x42, 0xc0, 0x1e, 0xff, 0xe1]),
    short(SEQUENCE.length),
    SEQUENCE,
    Buffer.from([1]),
    short(PICTURE.length),
    PICTURE,
  ]);
  const format = box(
    'avc1',
    int(0, 1, 0, 0, 0, 0),
    short(WIDTH, HEIGHT),
    int(0x480000, 0x480000, 0),
    short(1),
    Buffer.alloc(32),
    short(24, 0xffff),
    box('avcC', config),
  );
  const table = box(
    'stbl',
    box('stsd', int(0, 1), format),
    box('stts', int(0, 1, length, 1)),
    box('stss', int(0, slides.length, ...slides)),
    box('stsc', int(0, 1, 1, length, 1)),
    box('stsz', int(0, 0, length, ...samples.map(one => one.length))),
    box('stco', int(0, 1, start)),
  );
  // Time is counted in units of 1/RATE second, so the number of samples serves as the duration
  // too.
  const media = box(
    'mdia',
    box('mdhd', int(0, 0, 0, RATE, length), short(0x55c4, 0)),
    box('hdlr', int(0, 0), Buffer.from('vide'), int(0, 0, 0), Buffer.alloc(1)),
    box('minf', box('vmhd', int(1, 0, 0)), box('dinf', box('dref', int(0, 1), box('url ', int(1)))), table),
  );
  const size = int(WIDTH * 0x10000, HEIGHT * 0x10000);
  const track = box('tkhd', int(3, 0, 0, 1, 0, length, 0, 0, 0, 0), MATRIX, size);
  const movie = box(
    'mvhd',
    int(0, 0, 0, RATE, length, 0x10000, 0x1000000, 0, 0),
    MATRIX,
    int(0, 0, 0, 0, 0, 0, 2),
  );
  return box('moov', movie, box('trak', track, media));
}

/** A silent video as MP4, in which another picture comes every five seconds. */
export function drawVideo(name: string, seconds: number): Buffer {
  const samples = Array.from({ length: seconds * RATE }, (_, i) => {
    const place = i % (RATE * SLIDE_SECONDS);
    const number = Math.floor(i / (RATE * SLIDE_SECONDS));
    const data = place === 0 ? slide(`${name}-${number}`, number) : still(place);
    // Each unit follows its length in four bytes, the form that the `avcC` box announces.
    return Buffer.concat([int(data.length), data]);
  });
  const type = box('ftyp', Buffer.from('isom'), int(0x200), Buffer.from('isomavc1mp41'));
  // The position of the data depends on the size of the index, which contains that position. The
  // field has a fixed width, so an index made with 0 has the right size; the 8 is the head of
  // `mdat`.
  const start = type.length + index(samples, 0).length + 8;
  return Buffer.concat([type, index(samples, start), box('mdat', ...samples)]);
}
