import { links, zones } from './zones.json';

export interface Zone {
  /** Every UTC offset that the zone has ever had, in seconds east. */
  offsets: number[];
  offsetAt(epochMs: number): number;
}

const DIGITS = '0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWX';

/** A number as the zone data writes it: to the base of 60, with a sign and a fraction. */
function readNumber(text: string): number {
  const [whole = '', fraction = ''] = text.replace('-', '').split('.');
  const digits = [...whole, ...fraction].reduce((sum, digit) => sum * 60 + DIGITS.indexOf(digit), 0);
  return ((text.startsWith('-') ? -1 : 1) * digits) / 60 ** fraction.length;
}

const packed = (name: string) => zones.find(zone => zone.startsWith(`${name}|`));

/** The data of a name, which may be another name of a zone. */
function find(name: string): string | undefined {
  if (!name || name.includes('|')) return undefined;
  const own = packed(name);
  if (own) return own;
  const link = links.find(one => one.split('|').includes(name))?.split('|');
  return link && packed(link.find(one => one !== name) ?? '');
}

// One zone is unpacked, not all: that would be felt when the first screen with a class opens.
function unpack(data: string): Zone {
  const [, , offsetTexts = '', indices = '', untilTexts = ''] = data.split('|');
  // They are minutes west of UTC.
  const offsets = offsetTexts.split(' ').map(text => Math.round(readNumber(text) * -60) || 0);
  const periods = [...indices].map(index => offsets[DIGITS.indexOf(index)] ?? 0);
  let minutes = 0;
  const ends = untilTexts.split(' ').map(text => {
    minutes += readNumber(text);
    return Math.round(minutes * 60_000);
  });
  return {
    offsets: [...new Set(periods)],
    offsetAt(epochMs) {
      const period = ends.findIndex(end => epochMs < end);
      return periods[period < 0 ? periods.length - 1 : period] ?? 0;
    },
  };
}

const known = new Map<string, Zone | undefined>();

/** The zone of exactly this name, or nothing. */
export function lookupZone(name: string): Zone | undefined {
  if (!known.has(name)) {
    const data = find(name);
    known.set(name, data ? unpack(data) : undefined);
  }
  return known.get(name);
}
