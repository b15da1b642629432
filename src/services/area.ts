/*
 * Reads the regions as a tree, in which a region may carry its children under `_child` or
 * `children`.
 */
import { get } from '@/utils/service';

export interface Region {
  id: number;
  name: string;
  _child?: Region[];
  children?: Region[];
}

export const areaService = {
  list: get<object, { list: Region[] }>('/server/area/list'),
  info: get('/server/area/info'),
};
