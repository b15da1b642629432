/*
 * Centres its children both ways; the caller's style comes last and wins.
 */
import { View, type ViewProps } from 'react-native';

export const AutoCenter = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[{ alignItems: 'center', justifyContent: 'center' }, style]} />
);
