/*
 * Draws a strip that tells what a membership card would save on this price. The member's own card
 * comes first, else the best of the cards on sale, and that one card supplies the saving, the free
 * freight and the page that a press opens. It draws nothing without a price, without a card, or
 * while a signed-in member's card is still unknown.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { useCardsOnSale } from '@/pages/card/shared/useCardsOnSale';
import type { Amount } from '@/services/goodsRecords';
import { useStore } from '@/store/hooks';
import { getCardDiscountAmount, getHighestCard } from './memberCard';

const BROWN = '#5A3A17';

/** What a membership card saves on a goods: the member's own, or the one that would save most. */
export function GoodsDetailMemberCard({ price }: { price: Amount }) {
  const navigation = useAppNavigation();
  const { login, hasMemberCard, assetsInfo } = useStore(state => state.user);
  // Called before the early returns, since hooks must run in the same order on every render.
  const cards = useCardsOnSale();

  // Until the member's card is known, neither offer would be true.
  if (!price || (login && hasMemberCard === undefined)) return null;
  // Null for a guest and for a member without a card, which lets `offered` step in below.
  const own = login && hasMemberCard ? assetsInfo.member_card : null;
  const offered = getHighestCard(cards ?? []);
  const card = own ?? offered;
  if (!card) return null;
  // Worked out from the card picked above, so text and amount speak of the same card.
  const saving = getCardDiscountAmount(price, card.discount_rate);
  const freeFreight = card.free_freight_choice === 1;
  // The two pages take different ids: the member's own holding of a card, or the card on sale.
  const open = () => {
    if (own) navigation.navigate('card/myDetail', { id: own.member_card_user_id });
    else if (offered) navigation.navigate('card/detail', { id: offered.id });
  };

  // The amount shows only above zero, with two decimals: 3.5 becomes 3.50. The empty `gap` view
  // takes the spare width and pushes the action text to the right.
  return (
    <View style={styles.around}>
      <Press onPress={open}>
        <LinearGradient
          colors={['#F7D7A3', '#e8ba70']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.strip}
        >
          <Text style={styles.pill}>订阅服务</Text>
          <Text numberOfLines={1} style={styles.text}>
            {offer({ own: !!own, saves: saving > 0, freeFreight })}
          </Text>
          {saving > 0 && <GoodsPrice price={saving.toFixed(2)} fontSize={15} fontColor={BROWN} />}
          <View style={styles.gap} />
          <Text style={styles.text}>{own ? '查看权益' : '立即开卡'}</Text>
          <LucideIcon name="chevron-right" size={16} color={BROWN} />
        </LinearGradient>
      </Press>
    </View>
  );
}

/**
 * A saving outranks free freight, so a card that gives both is announced by the saving alone. That
 * text ends in 可省 because the amount follows it directly in the strip.
 */
function offer({ own, saves, freeFreight }: { own: boolean; saves: boolean; freeFreight: boolean }): string {
  if (saves) return own ? '预计可省' : '开通订阅服务预计可省';
  if (freeFreight) return own ? '包邮' : '开通订阅服务可包邮';
  return own ? '' : '开通订阅服务获得更多权益';
}

const styles = StyleSheet.create({
  around: { paddingHorizontal: 15, paddingVertical: 10, backgroundColor: colors.white },
  strip: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 8,
    borderRadius: 8,
  },
  pill: {
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    color: colors.white,
    backgroundColor: BROWN,
    fontSize: 10,
  },
  text: { color: BROWN, fontSize: 12 },
  gap: { flex: 1 },
});
