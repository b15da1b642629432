/*
 * Draws a thin horizontal line with space above and below, in the given colour and solid unless
 * the options name another style.
 */
import { View } from 'react-native';
import type { PageWidgetProps } from '../renderer/contract';

interface Options {
  color?: string;
  style?: 'solid' | 'dashed' | 'dotted';
}

export default function Separator({ payload }: PageWidgetProps<Options>) {
  const { color, style = 'solid' } = payload.options ?? {};
  return (
    <View style={{ marginVertical: 10, borderBottomWidth: 1, borderColor: color, borderStyle: style }} />
  );
}
