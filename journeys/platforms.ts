import { getTestContext } from 'node:test';

export const platform = process.env.PHONE ?? 'web';

/** Journeys of what only some platforms have: their names, where they are played, and what is elsewhere. */
const OWN: [journeys: RegExp, platforms: string, elsewhere: string][] = [
  [/^a browser's screens have titles/, 'web', 'phones have all screens at hand, and no titles'],
  [/^who cannot swipe a row aside/, 'web', "phones' screen readers offer what the row covers"],
  [/^a lesson is bought with coins|^whoever has no coin password/, 'web ios', 'Android pays by Alipay'],
  [/^a lesson is paid by Alipay/, 'android', 'lessons are bought with coins'],
  [/^on iOS the store page opens/, 'web ios', 'Android installs packages'],
  [/^an optional update|^a required update|^a package/, 'web android', 'iPhones install from the store'],
  [/^a track's original file goes/, 'web android', 'iPhones hand files on to other apps'],
  [/^goods of the outside shop are shared/, 'android ios', 'a browser copies the link'],
  [/^an iPhone hands on/, 'ios', 'the file goes to the downloads'],
];

/** Whether the running journey is another platform's own: then it is reported as skipped. */
export function isElsewhere(): boolean {
  const running = getTestContext();
  if (!running || !('skip' in running)) return false;
  const own = OWN.find(([journeys]) => journeys.test(running.name));
  if (!own || own[1].split(' ').includes(platform)) return false;
  running.skip(own[2]);
  return true;
}
