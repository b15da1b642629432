/**
 * Two separate helpers: a distance over the globe by the haversine formula, and a grouping of
 * estates by area. The radius is in kilometres, and so is the distance.
 */
const EARTH_RADIUS = 6378.137;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres between two places, to a tenth of a metre. */
export function getDistance(lat1: number, lng1: number, lat2: number, lng2: number): number {
  const [from, to] = [radians(lat1), radians(lat2)];
  const across = Math.sin(radians(lng1 - lng2) / 2) ** 2;
  // The square of half the chord on a sphere of radius 1; the line below turns it into an angle
  // and then a length.
  const angle = Math.sin((from - to) / 2) ** 2 + Math.cos(from) * Math.cos(to) * across;
  return Number((2 * Math.asin(Math.sqrt(angle)) * EARTH_RADIUS).toFixed(4));
}

interface Estate {
  id: number;
  title: string;
}

interface EstateGroup {
  area_id: number;
  area_name?: string;
  list: Estate[];
}

interface Grouping {
  areaList: { child: { id: number; name: string }[] }[];
  newData: (Estate & { area_id: number })[];
  oldData: EstateGroup[];
}

/** Adds the new records to the groups of their areas, in place; nothing without areas. */
export function estateListByArea({ areaList, newData, oldData }: Grouping): EstateGroup[] | undefined {
  // Only the first entry of areaList gives names.
  const areas = areaList[0]?.child;
  if (!areas) return undefined;
  for (const { id, title, area_id } of newData) {
    // Looked up anew for each record, so a group added a moment ago is found too.
    const group = oldData.find(one => one.area_id === area_id);
    // Undefined for an area that is not listed; its records are grouped all the same.
    const area_name = areas.find(area => area.id === area_id)?.name;
    if (group) group.list.push({ id, title });
    else oldData.push({ area_id, area_name, list: [{ id, title }] });
  }
  return oldData;
}
