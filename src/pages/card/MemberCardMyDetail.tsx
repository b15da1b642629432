/*
 * Shows one card out of the member's holdings, with its contents and, if it is still sold, the bar
 * to renew it. Two loads run one after the other: the holding comes by its own id from the route,
 * and the card id found in it then fetches the offer. The holding is also reshaped into the
 * membership that CardPurchase expects, so no further request is needed.
 */
import { StyleSheet } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { useAppNavigation, useParams } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { colors } from '@/config/colors';
import { memberCardService } from '@/services/memberCard';
import { CardContent } from './CardContent';
import { HeldCardFace } from './CardFace';
import { CardPurchase } from './CardPurchase';

export const screenProps = { options: standardOptions() };

/** A card that the member holds or held. */
export default function MemberCardMyDetail() {
  const login = useMembersOnly();
  const navigation = useAppNavigation();
  // The id of the holding, member_card_user_id, not that of the card.
  const { id } = useParams<'card/myDetail'>();
  const own = useLoad(signal => memberCardService.userCardInfo({ member_card_user_id: id }, { signal }), {
    subject: id,
    wait: !login,
    onReturn: true,
  });
  // Zero means that the holding hasn't been loaded yet; it keeps the second load waiting and out
  // of a refresh.
  const cardId = own.value?.member_card_id ?? 0;
  // A card that is no longer on sale can't be renewed.
  const sale = useLoad(signal => memberCardService.info({ id: cardId }, { signal }), {
    subject: cardId,
    wait: cardId === 0,
  });
  // The spread keeps loading, failure and reload of the holding, so a reload from the purchase bar
  // reads this card again. No other card is named, hence the confirmation carries no note about
  // one. While the holding is missing, value stays empty and is not an object without a card.
  const membership = { ...own, value: own.value && { held: own.value } };
  // The footer hangs on the offer alone: without one there is no bar, while the card and its
  // contents still show.
  return (
    <ScreenFrame
      dark
      title="我的会员卡"
      right={
        <Press onPress={() => navigation.navigate('card/purchaseHistory')}>
          <Text style={styles.history}>购买记录</Text>
        </Press>
      }
      onRefresh={() => Promise.all([own.reload(), cardId > 0 && sale.reload()])}
      contentStyle={styles.content}
      footer={sale.value && <CardPurchase card={sale.value} membership={membership} />}
    >
      <Loaded load={own}>
        {card => (
          <>
            <HeldCardFace card={card} />
            <CardContent id={card.member_card_id} card={card} />
          </>
        )}
      </Loaded>
    </ScreenFrame>
  );
}

/**
 * The content has the same padding as the page of a card on sale, which the HTML width in
 * CardContent counts on.
 */
const styles = StyleSheet.create({
  content: { gap: 28, paddingHorizontal: 16, paddingTop: 8 },
  history: { color: colors.white, fontSize: 14 },
});
