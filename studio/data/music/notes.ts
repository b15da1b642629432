/*
 * Stores one private note for each pair of member and track, filled with samples at the start.
 * Saving replaces the whole note and raises its revision, which the next save must quote.
 */
import { type Member, Refusal, SAMPLE_MEMBER, SAMPLE_TEACHER, type Studio, text } from '../../studio.ts';
import { musicRights } from './rights.ts';
import { tracks } from './tracks.ts';

interface MusicNote {
  track_id: number;
  text: string;
  revision: number;
}

const WORDS = ['第二遍从这里开始', '前奏四拍，先讲呼吸', '给周四班用，速度放到 0.9', '适合单手扶把'];

/** What members note on tracks for themselves. */
export const musicNotes = (studio: Studio) => {
  const all = new Map<string, MusicNote>();
  const key = (member: Member, track: number) => `${member.id}:${track}`;
  const put = (member: Member, track_id: number, words: string, revision = 1) => {
    const note = { track_id, text: words, revision };
    all.set(key(member, track_id), note);
    return note;
  };

  for (const [place, track] of studio.use(tracks).all().entries()) {
    const words = WORDS[place % WORDS.length] ?? '';
    if (place % 3 === 0) put(SAMPLE_TEACHER, track.id, words);
    // The very first track gets its eight characters 40 times over, a note of 320 characters that
    // still fits the limit of 500.
    if (track.album_id === 1 && place % 4 === 0)
      put(SAMPLE_MEMBER, track.id, place ? words : words.repeat(40));
  }

  return {
    of: (member: Member, ids: number[]) => ids.flatMap(id => all.get(key(member, id)) ?? []),
    save(member: Member, data: Record<string, unknown>): MusicNote {
      studio.use(musicRights).demand(member, 'music.note');
      const track = studio.use(tracks).find(data.track_id);
      if (!track) throw new Refusal(404, '曲目已下架');
      const { text: held, revision = 0 } = all.get(key(member, track.id)) ?? {};
      // Without a text in the request the held words are kept, though the revision still rises.
      const words = text(data.text ?? held);
      if (words.length > 500) throw new Refusal(400, '备注最多 500 字');
      // A first save passes with revision 0 or none and stores 1. The next must send 1; a device
      // that still sends 0 gets the 409 and overwrites nothing.
      if (Number(data.revision ?? 0) !== revision) throw new Refusal(409, '备注已在其他设备上修改');
      return put(member, track.id, words, revision + 1);
    },
  };
};
