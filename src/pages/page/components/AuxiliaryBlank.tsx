/*
 * Draws an empty view of the height set in the block's options.
 */
import { View } from 'react-native';
import type { PageWidgetProps } from '../renderer/contract';

export default function AuxiliaryBlank({ payload }: PageWidgetProps<{ height?: number }>) {
  return <View style={{ height: payload.options?.height }} />;
}
