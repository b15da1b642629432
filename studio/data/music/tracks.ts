import { createHash } from 'node:crypto';
import type { Studio } from '../../studio.ts';
import { albums } from '../albums.ts';

/** The tracks are played from a few recordings: their lengths in seconds. */
const RECORDINGS = [8, 60, 6, 10, 7, 9, 12, 6, 8, 11, 7, 10];

const PIECES = [
  '擦地 Battement tendu',
  '蹲 Plié',
  '小踢腿 Battement jeté',
  '划圈 Rond de jambe',
  '单腿蹲 Fondu',
  '小弹腿 Frappé',
  '慢板 Adagio',
  '大踢腿 Grand battement',
  '行礼 Révérence',
  '小跳 Sauté',
  '华尔兹 Valse',
  '旋转 Pirouette',
];

export interface Track {
  id: number;
  album_id: number;
  album_title: string;
  title: string;
  singer: string;
  img: string;
  cover_video?: { url: string; duration: number };
  recording: number;
  seconds: number;
  /** Names the recording as it is now: a new one has another. */
  version: string;
  /** Recorded, but not cut yet. */
  unfinished: boolean;
  /** Its owner allows no copies on phones. */
  streamOnly: boolean;
}

const versionOf = (recording: number) => createHash('sha256').update(`recording ${recording}`).digest('hex');

/** The tracks of all albums. The last of each album is unfinished, its third may not be kept on a phone. */
export function tracks(studio: Studio) {
  let all = studio.use(albums).flatMap(({ id: album_id, title: album_title, singer, img, size }) =>
    Array.from({ length: size }, (_, place): Track => {
      const recording = (place + album_id - 1) % RECORDINGS.length;
      const round = Math.floor(place / PIECES.length);
      return {
        id: album_id * 10000 + place + 1,
        album_id,
        album_title,
        title: `${PIECES[place % PIECES.length]}${round ? ` · 第 ${round + 1} 组` : ''}`,
        singer,
        img,
        ...(place % 12 === 1 && {
          cover_video: { url: `/media/video/cover-${album_id}-10s.mp4`, duration: 10 },
        }),
        recording,
        seconds: RECORDINGS[recording] ?? 8,
        version: versionOf(recording),
        unfinished: place > 0 && place === size - 1,
        streamOnly: place === 2,
      };
    }),
  );
  return {
    all: () => all,
    find: (id: unknown) => all.find(one => one.id === Number(id)),
    withdraw(id: number) {
      all = all.filter(one => one.id !== id);
    },
  };
}
