import { Switch as NativeSwitch } from 'react-native';
import { colors } from '@/config/colors';
import type { SwitchProps } from './Switch.types';

export const Switch = ({ checked = false, onChange, color = colors.switchedOn, ...rest }: SwitchProps) => (
  <NativeSwitch {...rest} value={checked} onValueChange={onChange} trackColor={{ true: color }} />
);
