/*
 * Draws a centred picture with a line of text below it, for places that have nothing to list; a
 * caller may replace the picture, the words and the styles.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Image, type ImageSourcePropType, type ImageStyle, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import emptyOrder from '@/images/fetchStatus/emptyOrder.png';
import { PublicStyles } from '@/theme/styles';

export interface ListEmptyViewProps {
  source?: ImageSourcePropType;
  desc?: string;
  iconStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
}

export function ListEmptyView({
  source = emptyOrder,
  desc = '暂时没有相关信息',
  iconStyle,
  style,
}: ListEmptyViewProps) {
  // The caller's styles come last and win: `LoadFailed` relies on this to undo the `flex: 1` of
  // the view.
  return (
    <View style={[styles.view, style]}>
      <Image source={source} style={[styles.icon, iconStyle]} />
      <Text style={[PublicStyles.descFour9, styles.desc]}>{desc}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 30 },
  icon: { width: 80, height: 80 },
  desc: { marginTop: 15, textAlign: 'center' },
});
