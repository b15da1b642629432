/*
 * Draws the membership card from two views of it: `card` for title and course mode, `cardUser` for
 * status and validity. Status, activity and expiry are worked out from the time that `useTime`
 * hands in, then feed the badge, the validity text and the label of the button. A press on the
 * card goes to `onPressSecondary`, one on the button to `onPressPrimary`. With `unknown` only the
 * crown, a title and the card's own press remain.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useTime } from '@/components/useTime';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import { deriveCourseModeCopy, deriveCta, type MemberCardView } from '@/pages/card/shared/cardView';
import { MemberStatusBadge } from '@/pages/card/shared/MemberStatusBadge';
import { deriveValidity, statusAt } from '@/pages/card/shared/validity';
import { type MemberCardUserView, normalizeStatus } from './memberView';

interface UserMemberEntryProps {
  /**
   * May be missing though `cardUser` is there, as `cardView` gives nothing for a card without a
   * title.
   */
  card?: MemberCardView;
  cardUser?: MemberCardUserView;
  /** Nothing has been learnt about the member's card yet: says nothing of it. */
  unknown?: boolean;
  /**
   * Takes away the button alone; the card can still be pressed.
   */
  hidePrimary?: boolean;
  /** Buys or renews. */
  onPressPrimary: () => void;
  /** Opens the card. */
  onPressSecondary: () => void;
}

/** The membership: what it opens, how long it holds and what can be done about it. */
export const UserMemberEntry = memo(
  ({ card, cardUser, unknown, hidePrimary, onPressPrimary, onPressSecondary }: UserMemberEntryProps) => {
    const validity = cardUser?.validity ?? { kind: 'PERMANENT' };
    // A missing `cardUser` enters as "none". The stored status is not used by itself, as
    // `statusAt` weighs it against the validity and the present time.
    const status = useTime(now => statusAt(normalizeStatus(cardUser), validity, now));
    const none = status === 'none';
    // Goes with the status into `deriveCta`, which words the button.
    const isActive = useTime(now => deriveValidity(validity, now).isActive);
    const expireText = useTime(now => deriveValidity(validity, now).expireText);
    // While `unknown`, a missing card also gives "none", but inviting to subscribe could then be
    // wrong, so the neutral title is used. A held card without a title gets that one too.
    const title = none && !unknown ? tx('开通订阅服务') : (written(card?.title) ?? tx('订阅服务'));
    // A card that names no mode is described as one for courses. The text is worked out even while
    // `unknown`, but not drawn then.
    const copy = none ? '开通订阅服务解锁课程' : deriveCourseModeCopy(card?.includeCourseMode ?? 'COURSE');
    return (
      <LinearGradient colors={['#4A3426', '#2A1C18']} end={{ x: 1, y: 1 }} style={styles.card}>
        <Press
          accessibilityLabel={title}
          onPress={onPressSecondary}
          style={StyleSheet.absoluteFill}
          pressedStyle={styles.cardPressed}
        />
        <View style={[styles.row, styles.header, styles.untouchable]}>
          <View style={styles.crown}>
            <LucideIcon name="crown" size={20} color={GOLD} />
          </View>
          <View style={styles.texts}>
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            {!unknown && (
              <Text numberOfLines={1} style={styles.small}>
                {copy}
              </Text>
            )}
          </View>
          {!unknown && <MemberStatusBadge status={status} />}
        </View>
        <View style={styles.divider} />
        <View style={[styles.row, styles.footer]}>
          {!unknown && (
            <View style={[styles.validity, styles.untouchable]}>
              <Text style={styles.small}>有效期</Text>
              <Text style={styles.value}>{none ? '未开通' : expireText}</Text>
            </View>
          )}
          {!unknown && !hidePrimary && (
            <Press hitSlop={8} onPress={onPressPrimary} style={styles.button} pressedStyle={styles.pressed}>
              <Text style={styles.buttonText}>{deriveCta(status, isActive).primaryText}</Text>
            </Press>
          )}
        </View>
      </LinearGradient>
    );
  },
);

/**
 * Must stand above `styles`, which reads it as soon as the module loads. The component above reads
 * it only when rendering.
 */
const GOLD = colors.gold;

/**
 * The pressable fill lies beneath the content. `box-none` on the footer lets touches on its empty
 * space through to that fill, while the button inside still gets its own.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 16, overflow: 'hidden' },
  cardPressed: { backgroundColor: 'rgba(255,255,255,0.06)' },
  // What lies over the card leaves the touch to it.
  untouchable: { pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  header: { minHeight: 44 },
  crown: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: 'rgba(232,213,165,0.14)',
  },
  texts: { flex: 1, gap: 4 },
  title: { color: GOLD, fontSize: 17, lineHeight: 24, fontWeight: '600' },
  small: { color: 'rgba(255,255,255,0.65)', fontSize: 12, lineHeight: 16 },
  divider: {
    height: StyleSheet.hairlineWidth,
    marginVertical: 14,
    backgroundColor: 'rgba(232,213,165,0.25)',
  },
  footer: { flexWrap: 'wrap', minHeight: 40, pointerEvents: 'box-none' },
  validity: { flexGrow: 1, gap: 4 },
  value: { color: colors.white, fontSize: 14, lineHeight: 20 },
  button: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 18,
    backgroundColor: GOLD,
  },
  pressed: { opacity: 0.7 },
  buttonText: { color: '#3A2618', fontSize: 14, fontWeight: '600' },
});
