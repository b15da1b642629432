import { Switch as NativeSwitch } from 'react-native';
import type { SwitchProps } from './Switch.types';

export const Switch = ({ checked = false, onChange, color = '#4dd865', ...rest }: SwitchProps) => (
  <NativeSwitch {...rest} value={checked} onValueChange={onChange} trackColor={{ true: color }} />
);
