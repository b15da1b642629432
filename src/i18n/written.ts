import { getCurrentLocale } from './locale';

/** Unicode's marks around text of another origin: nobody sees them, and `aroundWritten` finds them. */
const [OPEN, CLOSE] = ['\u2068', '\u2069'];
const WRITTEN = new RegExp(`${OPEN}.*?${CLOSE}`, 'gs');
const PLACES = 0xe000;

/**
 * For what a member or the studio has written, and for names, wherever it is drawn: it stays as it stands, though the app
 * may have a text of its own that reads the same. Not for what is stored, sent or edited.
 */
export const written = <Text extends string | null | undefined>(text: Text): Text =>
  text && getCurrentLocale() !== 'zh-CN' ? (`${OPEN}${text}${CLOSE}` as Text) : text;

/** Translates a text, but not what is written in it. */
export function aroundWritten(text: string, translate: (text: string) => string): string {
  const kept: string[] = [];
  const own = text.replace(WRITTEN, part => String.fromCharCode(PLACES + kept.push(part) - 1));
  return translate(own).replace(/[\ue000-\uf8ff]/g, place => kept[place.charCodeAt(0) - PLACES] ?? place);
}
