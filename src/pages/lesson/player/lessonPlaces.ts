import { changeStored, readStored } from '@/utils/changeStored';
import { memberEntry, type SharedRecord } from '@/utils/memberStorage';

/** Where a member has left a lesson. */
export interface LessonPlace {
  content_id: number;
  second: number;
}

type Places = Record<string, LessonPlace>;

const KEY: SharedRecord = 'lessonPlaces';
const LIMIT = 200;

const asPlaces = (stored: unknown): Places =>
  typeof stored === 'object' && stored !== null ? (stored as Places) : {};

export const placeIn = async (member: number, lesson: number): Promise<LessonPlace | undefined> =>
  asPlaces(await readStored(KEY).catch(() => null))[memberEntry(member, lesson)];

/** Without a place the lesson begins anew. The lessons left longest ago are forgotten first. */
export async function keepPlace(member: number, lesson: number, place?: LessonPlace): Promise<void> {
  const key = memberEntry(member, lesson);
  await changeStored(KEY, stored => {
    const others = Object.entries(asPlaces(stored)).filter(([other]) => other !== key);
    return Object.fromEntries([...others, ...(place ? [[key, place] as const] : [])].slice(-LIMIT));
  }).catch(() => undefined);
}
