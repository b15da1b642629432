/*
 * Shows one card on sale with its contents and the bar to buy it. The card and the member's
 * holding of it are loaded side by side: the card alone decides whether the page can be drawn, and
 * the holding adds status and expiry and steers the purchase bar.
 */
import { StyleSheet } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { useTime } from '@/components/useTime';
import { memberCardService } from '@/services/memberCard';
import { CardContent } from './CardContent';
import { CardFace } from './CardFace';
import { CardPurchase } from './CardPurchase';
import { expiryOf, statusOf, termOf } from './cardTexts';
import { useMembership } from './useMembership';

export const screenProps = { options: standardOptions() };

/** A card on sale. */
export default function MemberCardDetail() {
  const { id } = useParams<'card/detail'>();
  const load = useLoad(signal => memberCardService.info({ id }, { signal }), { subject: id });
  const membership = useMembership(id);
  const held = membership.value?.held;
  // Stays undefined until a held card is known; the face then falls back on the term that the card
  // is sold with.
  const expiry = useTime(now => held && expiryOf(held, now));
  const status = useTime(now => (held ? statusOf(held, now) : undefined));
  // The footer waits for the card, as it needs its price, but not for the membership: CardPurchase
  // handles that one's loading and failure itself. A refresh reads both again, so the bar and the
  // card don't drift apart.
  return (
    <ScreenFrame
      dark
      title="会员卡"
      onRefresh={() => Promise.all([load.reload(), membership.reload()])}
      contentStyle={styles.content}
      footer={load.value && <CardPurchase card={load.value} membership={membership} />}
    >
      <Loaded load={load}>
        {card => (
          <>
            <CardFace card={card} status={status} time={expiry ?? termOf(card)} />
            <CardContent id={id} card={card} />
          </>
        )}
      </Loaded>
    </ScreenFrame>
  );
}

/**
 * The horizontal 16 is also what CardContent subtracts on both sides for its HTML, so the two have
 * to change together.
 */
const styles = StyleSheet.create({ content: { gap: 28, paddingHorizontal: 16, paddingTop: 8 } });
