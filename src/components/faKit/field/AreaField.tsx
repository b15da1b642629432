/*
 * Draws a form row whose right side picks a region, with `onChange` handed to the region picker
 * unchanged.
 */
import { View } from 'react-native';
import type { AreaOption } from '@/utils/areaOptions';
import { Area, type RegionValue } from '../Area';
import { FieldCell } from '../FieldCell';
import type { Labels, Report } from './types';

export interface AreaFieldProps extends Labels {
  type: 'area';
  value?: RegionValue[];
  areaNames?: string;
  /**
   * While this is null, missing or empty, the row keeps its title and description and has an empty
   * view in place of the picker.
   */
  areaList?: AreaOption[] | null;
  placeholder?: string;
  onChange?: Report<RegionValue[]>;
}

export const AreaField = ({
  title,
  desc,
  value,
  areaNames,
  areaList,
  placeholder = '',
  onChange,
}: AreaFieldProps) => (
  <FieldCell
    title={title}
    desc={desc}
    right={
      areaList?.length ? (
        <Area
          areaNames={areaNames}
          placeholder={placeholder}
          areaList={areaList}
          value={value}
          onChange={onChange}
        />
      ) : (
        <View />
      )
    }
  />
);
