/** One node of the region picker. */
export interface AreaOption {
  label: string;
  value: string | number;
  children: AreaOption[];
}

/** A region as the server sends it, or an option that was made before. */
export interface Region {
  id?: string | number;
  name?: string;
  label?: string;
  value?: string | number;
  children?: Region[];
  _child?: Region[];
}

export const getAntAreaList = (regions?: Region[] | null): AreaOption[] =>
  Array.isArray(regions)
    ? regions.map(region => ({
        label: region.label ?? region.name ?? '',
        value: region.value ?? region.id ?? '',
        children: getAntAreaList(region.children ?? region._child),
      }))
    : [];
