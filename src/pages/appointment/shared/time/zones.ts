import moment from 'moment-timezone';

export interface Zone {
  /** Every UTC offset that the zone has ever had, in seconds east. */
  offsets: number[];
  offsetAt(epochMs: number): number;
}

const known = new Map<string, Zone | undefined>();

// The data holds minutes west of UTC.
const secondsEast = (minutesWest: number) => Math.round(minutesWest * -60) || 0;

function find(name: string): Zone | undefined {
  const zone = moment.tz.zone(name);
  if (zone?.name !== name) return undefined;
  return {
    offsets: [...new Set(zone.offsets.map(secondsEast))],
    offsetAt: epochMs => secondsEast(zone.utcOffset(epochMs)),
  };
}

/** The zone of exactly this name, or nothing. */
export function lookupZone(name: string): Zone | undefined {
  if (!known.has(name)) known.set(name, find(name));
  return known.get(name);
}
