import type { StyleProp, ViewStyle } from 'react-native';
import { colors } from '@/config/colors';
import { LucideIcon } from './icons/LucideIcon';

/** Shows whether a row is chosen; the row itself takes the tap. */
export const ChoiceMark = ({ chosen, style }: { chosen: boolean; style?: StyleProp<ViewStyle> }) => (
  <LucideIcon
    name={chosen ? 'check-circle' : 'radio-button-unchecked'}
    size={20}
    color={chosen ? colors.brand : '#C4C4C8'}
    style={style}
  />
);
