import KitDatePicker from '@ant-design/react-native/es/date-picker';
import type { ComponentProps } from 'react';
import { usePickerPopup } from './usePickerPopup';

export const DatePicker = (props: Omit<ComponentProps<typeof KitDatePicker>, 'ref'>) => (
  <KitDatePicker {...props} {...usePickerPopup(props)} />
);
