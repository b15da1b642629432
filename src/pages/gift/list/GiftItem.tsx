/*
 * Draws one granted gift as a card whose layout follows its state. The upper part opens the goods
 * whatever the state is; the foot offers the claim, says that it has expired, or tells when it was
 * claimed. Navigation is left to the two callbacks, so the card itself changes nothing.
 */
import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Press } from '@/components/Press';
import { SmallButton } from '@/components/SmallButton';
import { Text } from '@/components/Text';
import { useTime } from '@/components/useTime';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { GiftGrantRecord } from '@/services/gift';
import { dateMinute, Time } from '@/utils/time';

/**
 * onPress covers the picture and texts; onClaim can be reached only while the gift is unclaimed
 * and not yet overdue.
 */
interface Props {
  gift: GiftGrantRecord;
  onPress: () => void;
  onClaim: () => void;
}

/**
 * The gift still waits to be claimed; its deadline matters only in this state.
 */
const GRANTED = 0;
/**
 * The gift has been claimed, so finish_time is shown and expire_time no longer is.
 */
const CLAIMED = 1;

export function GiftItem({ gift, onPress, onClaim }: Props) {
  const { goods_sku_img, goods_sku_title, state, create_time, expire_time, finish_time } = gift;
  // Worked out against the time that useTime passes in, not read from `state`: an overdue gift can
  // still carry GRANTED, so both have to be checked before offering the claim.
  const isExpired = useTime(now => Time.overdue(expire_time, now));
  // State 0 before the deadline gives the deadline and the claim button; state 0 after it gives
  // the deadline and 已过期; state 1 gives the claim time. Another state leaves out both the deadline
  // and the foot.
  return (
    <View style={styles.card}>
      {state === GRANTED && <Text style={styles.until}>{`有效期至：${dateMinute(expire_time)}`}</Text>}
      <Press accessibilityRole="link" onPress={onPress} style={styles.goods}>
        <ThemeFastImage source={{ uri: goods_sku_img }} style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {written(goods_sku_title)}
          </Text>
          <Text style={styles.text}>{`赠品时间：${dateMinute(create_time)}`}</Text>
        </View>
      </Press>
      {(state === GRANTED || state === CLAIMED) && (
        <View style={styles.foot}>
          {state === CLAIMED && <Text style={styles.text}>{`领取时间：${dateMinute(finish_time)}`}</Text>}
          {state === GRANTED && isExpired && <Text style={styles.text}>已过期</Text>}
          {state === GRANTED && !isExpired && (
            <SmallButton kind="brandLine" label="去领取" onPress={onClaim} style={styles.claim} />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The automatic left margin of `claim` pushes the button to the right end of the foot row.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 12,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  until: { paddingTop: 14, color: colors.second, fontSize: 13 },
  goods: { flexDirection: 'row', gap: 12, paddingVertical: 14 },
  picture: { width: 80, height: 80, borderRadius: 8 },
  texts: { flex: 1, justifyContent: 'space-between', paddingVertical: 2 },
  title: { color: colors.text, fontSize: 15, lineHeight: 21 },
  text: { color: colors.quiet, fontSize: 12 },
  foot: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  claim: { marginLeft: 'auto' },
});
