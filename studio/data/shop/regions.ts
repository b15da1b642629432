/**
 * Builds a tree of regions with numeric ids and turns an id back into names. Ids come from
 * positions: the second city of the third province is 30200 and its second district 30202.
 * Inserting a name before others therefore shifts their ids, while appending keeps them.
 */
const PROVINCES: Record<string, Record<string, string>> = {
  北京市: { 北京市: '东城区 西城区 朝阳区 海淀区 丰台区' },
  上海市: { 上海市: '黄浦区 徐汇区 静安区 长宁区 浦东新区' },
  江苏省: { 南京市: '玄武区 秦淮区 鼓楼区 建邺区', 苏州市: '姑苏区 虎丘区 吴中区 工业园区' },
  浙江省: { 杭州市: '上城区 西湖区 拱墅区 滨江区', 宁波市: '海曙区 江北区 鄞州区' },
  广东省: { 广州市: '越秀区 天河区 海珠区 番禺区', 深圳市: '福田区 罗湖区 南山区 宝安区', 东莞市: '' },
  四川省: { 成都市: '锦江区 青羊区 武侯区 高新区' },
};

export interface Region {
  id: number;
  name: string;
  _child?: Region[];
}

/** Provinces, cities and districts. */
export const REGIONS: Region[] = Object.entries(PROVINCES).map(([province, cities], p) => ({
  id: (p + 1) * 10000,
  name: province,
  _child: Object.entries(cities).map(([city, districts], c) => ({
    id: (p + 1) * 10000 + (c + 1) * 100,
    name: city,
    ...(districts && {
      _child: districts.split(' ').map((name, d) => ({
        id: (p + 1) * 10000 + (c + 1) * 100 + d + 1,
        name,
        _child: [],
      })),
    }),
  })),
}));

/** The names on the way to a district or a city without any, joined by blanks; nothing for any other id. */
export function districtPath(id: number): string | undefined {
  for (const province of REGIONS) {
    for (const city of province._child ?? []) {
      // A city with districts does not match by its own id: 10100 gives undefined, 10103 gives the
      // path to the third district.
      if (!city._child && city.id === id) return `${province.name} ${city.name}`;
      const district = city._child?.find(one => one.id === id);
      if (district) return `${province.name} ${city.name} ${district.name}`;
    }
  }
  return undefined;
}
