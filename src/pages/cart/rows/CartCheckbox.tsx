import type { StyleProp, ViewStyle } from 'react-native';
import { ChoiceMark } from '@/components/ChoiceMark';
import { Press } from '@/components/Press';

interface Props {
  checked: boolean;
  /** Told the state that the tap asks for. */
  onPress: (checked: boolean) => void;
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
}

export const CartCheckbox = ({ checked, onPress, accessibilityLabel, style }: Props) => (
  <Press
    accessibilityRole="checkbox"
    accessibilityState={{ checked }}
    accessibilityLabel={accessibilityLabel}
    onPress={() => onPress(!checked)}
    style={style}
  >
    <ChoiceMark chosen={checked} />
  </Press>
);
