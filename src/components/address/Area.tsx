import { Chosen } from '@/components/form/Chosen';
import { tx } from '@/i18n/tx';
import { Picker } from '@/ui';
import type { AreaOption } from '@/utils/areaOptions';

export type RegionValue = AreaOption['value'];

interface AreaProps {
  areaList?: AreaOption[] | null;
  /** The chosen region of each column. */
  value?: RegionValue[];
  /** What the row shows, as the labels of the chosen regions. */
  areaNames?: string;
  placeholder?: string;
  columnsNum?: number;
  onChange?: (change: { value: RegionValue[] }) => void;
}

type Option = Omit<AreaOption, 'children'> & { children?: Option[] };

/** The picker throws at a level without options: a city without districts ends with itself. */
const optionsOf = (regions: AreaOption[]): Option[] =>
  regions.map(({ children, ...region }) =>
    children.length > 0 ? { ...region, children: optionsOf(children) } : region,
  );

/** A row that shows a region and opens a picker with a column for each of its levels. */
export function Area({
  areaList,
  value = ['0', '0', '0'],
  areaNames,
  placeholder = '请选择地区',
  columnsNum = 3,
  onChange,
}: AreaProps) {
  if (!areaList?.length) return null;
  return (
    <Picker
      title={tx('选择地区')}
      data={optionsOf(areaList)}
      cols={columnsNum}
      value={value}
      onChange={chosen => onChange?.({ value: chosen })}
    >
      {({ toggle }) => <Chosen chosen={areaNames} placeholder={placeholder} onPress={toggle} />}
    </Picker>
  );
}
