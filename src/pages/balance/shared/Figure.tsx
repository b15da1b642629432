/*
 * Draws one large figure picked out of the member's assets. The caller owns the load and says
 * through read which part to show; a load that failed with nothing to show turns the same area
 * into a button that reloads it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import type { Load } from '@/components/useLoad';
import { colors } from '@/config/colors';
import type { AssetsInfo } from '@/services/user';

interface Props {
  load: Load<AssetsInfo>;
  read: (assets: AssetsInfo) => number | string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** What the member has, in large; a tap reads it again when it could not be read. */
export function Figure({ load, read, color = colors.text, style }: Props) {
  const { value, failed, loading } = load;
  // An older value stays on show even if a later load failed, and during a retry the message gives
  // way to the blank figure.
  const isMissing = !value && failed !== undefined && !loading;
  if (isMissing)
    return (
      <Press accessibilityRole="button" onPress={() => void load.reload()} style={[styles.area, style]}>
        <Text numberOfLines={2} style={[styles.failed, { color }]}>
          {`${failed}，点按重试`}
        </Text>
      </Press>
    );
  // Until there is a value a blank is drawn and read is not called. The area's least height equals
  // the figure's line height, 60, so the layout doesn't jump when the number comes.
  return (
    <View style={[styles.area, style]}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.figure, { color }]}>
        {value ? read(value) : ' '}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: 60, justifyContent: 'center', paddingHorizontal: 24 },
  figure: { fontSize: 50, lineHeight: 60, fontWeight: '600', fontVariant: ['tabular-nums'] },
  failed: { fontSize: 15, lineHeight: 22, textAlign: 'center' },
});
