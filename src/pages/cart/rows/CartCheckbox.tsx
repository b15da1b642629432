import type { StyleProp, ViewStyle } from 'react-native';
import { ChoiceMark } from '@/components/ChoiceMark';
import { Press } from '@/components/Press';
import { tx } from '@/i18n/tx';

interface Props {
  checked?: boolean;
  disabled?: boolean;
  /** Told the state that the tap asks for. */
  onPress?: (checked: boolean) => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

export const CartCheckbox = ({ checked = false, disabled, onPress, accessibilityLabel, style }: Props) => (
  <Press
    accessibilityRole="checkbox"
    accessibilityState={{ checked, disabled }}
    accessibilityLabel={accessibilityLabel ?? tx('选择')}
    disabled={disabled}
    onPress={() => onPress?.(!checked)}
    style={style}
  >
    <ChoiceMark chosen={checked} />
  </Press>
);
