import type { StyleProp, ViewStyle } from 'react-native';

export interface SwitchProps {
  checked?: boolean;
  disabled?: boolean;
  /** Moving the switch only reports: the owner passes the new `checked`. */
  onChange?: (checked: boolean) => void;
  /** The track while on. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}
