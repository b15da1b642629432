import { Switch as NativeSwitch } from 'react-native';
import { colors } from '@/config/colors';
import type { SwitchProps } from './Switch.types';

export const Switch = (props: SwitchProps) => {
  const { checked = false, onChange, color = colors.switchedOn, style, ...rest } = props;
  return (
    <NativeSwitch
      {...rest}
      value={checked}
      onValueChange={onChange}
      trackColor={{ true: color }}
      // An iPhone's would stand at the top of its row.
      style={[{ alignSelf: 'center' }, style]}
    />
  );
};
