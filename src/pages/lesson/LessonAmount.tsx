/*
 * Shows a lesson's price as money on Android and in coins on other platforms. `priceOf` gives the
 * amount for both.
 */
import { Platform, StyleSheet } from 'react-native';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { NB } from '@/components/price/NB';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { type LessonRecord, priceOf } from '@/services/lesson';

/** Elsewhere lessons are sold for coins. */
export const PAID_BY_ALIPAY = Platform.OS === 'android';

/** What a lesson costs, as it is paid here. */
export function LessonAmount({ lesson, size }: { lesson: LessonRecord; size: number }) {
  const price = priceOf(lesson);
  // No price draws nothing, while 0 is a price and is shown as free, so the two checks must stay
  // apart.
  if (price === undefined) return null;
  if (price === 0) return <Text style={styles.free}>免费</Text>;
  if (PAID_BY_ALIPAY) return <GoodsPrice price={price} fontSize={size} fontColor={colors.playing} />;
  // The icon is 2 larger than the digits: 18 beside a size of 16.
  return (
    <NB
      price={price}
      iconSize={size + 2}
      fontStyle={{ color: colors.playing, fontSize: size }}
      style={styles.coins}
    />
  );
}

const styles = StyleSheet.create({
  free: { color: colors.nightSecond, fontSize: 14 },
  coins: { gap: 6 },
});
