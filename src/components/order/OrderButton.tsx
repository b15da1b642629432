/*
 * Draws an order or refund button by handing its text, type, size and font style to SmallButton
 * under that component's own prop names, with the press handler and style passed on unchanged.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { SmallButton } from '@/components/SmallButton';

/**
 * The keys are the types a caller may name, the values the kinds SmallButton is given: warning
 * becomes brand, and a missing type becomes line.
 */
const kinds = { default: 'line', ghost: 'brandLine', warning: 'brand' } as const;

interface OrderButtonProps {
  text?: string;
  type?: keyof typeof kinds;
  size?: 'small' | 'large';
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
}

/** The button of orders and refunds. */
export const OrderButton = ({ text = '', type = 'default', size, fontStyle, ...rest }: OrderButtonProps) => (
  <SmallButton {...rest} label={text} kind={kinds[type]} large={size === 'large'} labelStyle={fontStyle} />
);
