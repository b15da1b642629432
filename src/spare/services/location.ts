export interface LocationRecord {
  longitude: number;
  latitude: number;
  province: string;
  city: string;
  district: string;
  /** The six digits of the administrative area. */
  adcode: string;
}

/** Where a member counts as being until another place is chosen; the device is not asked. */
export const DEFAULT_POSITION: LocationRecord = {
  longitude: 117.2,
  latitude: 39.12,
  province: '天津',
  city: '天津',
  district: '河东区',
  adcode: '120102',
};

export const locationService = {
  getCurrentPosition: async () => ({ code: 0, msg: 'success', ...DEFAULT_POSITION }),
};
