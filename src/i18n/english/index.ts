import { app } from './app.ts';
import { classes } from './classes.ts';
import { community } from './community.ts';
import { media } from './media.ts';
import { member } from './member.ts';
import { patterns } from './patterns.ts';
import { shop } from './shop.ts';

const areas = [app, classes, community, media, member, shop];
const table: ReadonlyMap<string, string> = new Map(areas.flatMap(area => Object.entries(area)));

/** The keys with `{n}` for a number, a date or a time and `{}` for any text, the longest first. */
const sentences = [...table]
  .filter(([key]) => /(?<!\{)\{n?\}/.test(key))
  .sort(([one], [other]) => other.length - one.length)
  .map(([key, text]): [RegExp, string] => {
    const pattern = key
      .replace(/[\\^$.*+?()[\]|]/g, '\\$&')
      .replaceAll('{n}', '([-+]?\\d[\\d.,:/ -]*)')
      .replaceAll('{}', '(.*?)');
    return [new RegExp(`^${pattern}$`, 's'), text];
  });

export const hasChinese = (text: string) => /[\u3400-\u9fff]/.test(text);

/** The text without white space and punctuation: one entry serves all its spellings. */
export const cleanLegacyKey = (text: string) =>
  text.replace(/[\s，。！？、；：（）《》:()~!,.?"'“”‘’·]/g, '');

export function translatePattern(text: string): string | undefined {
  const rule = patterns.find(([pattern]) => pattern.test(text));
  return rule && counted(text.replace(...rule));
}

/** `(one|many)` follows the number before it. */
const counted = (text: string) =>
  text.replace(
    /(\d[\d.,]*)(\D*?)\((\w*)\|(\w+)\)/g,
    (_, count: string, between: string, one: string, many: string) =>
      count + between + (count === '1' ? one : many),
  );

/** What stands in the places of a sentence is translated too. */
function translateSentence(text: string): string | undefined {
  for (const [pattern, words] of sentences) {
    const values = pattern.exec(text);
    if (!values) continue;
    return counted(
      words.replace(/\$(\d)/g, (_, place: string) => english((values[Number(place)] ?? '').trim())),
    );
  }
  return undefined;
}

export function english(text: string): string {
  const exact = table.get(text);
  if (exact !== undefined || !hasChinese(text)) return exact ?? text;
  return table.get(cleanLegacyKey(text)) ?? translateSentence(text) ?? translatePattern(text) ?? text;
}
