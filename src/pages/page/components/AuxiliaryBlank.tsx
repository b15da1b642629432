import { View } from 'react-native';
import type { PageWidgetProps } from '../shared/contract';

export default function AuxiliaryBlank({ payload }: PageWidgetProps<{ height?: number }>) {
  return <View style={{ height: payload.options?.height }} />;
}
