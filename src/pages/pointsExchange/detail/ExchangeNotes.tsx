/*
 * Draws the notes of a points-exchange offer: how many one may take, then links to the membership
 * cards its terms name. The limit is drawn even while the terms are undefined. The card part needs
 * ids from the terms and a match among the cards of useCardsOnSale. Pressing the sentence opens
 * the card list, pressing a title opens that card.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { useCardsOnSale } from '@/pages/card/shared/useCardsOnSale';
import type { PointsExchangeGoodsRecord } from '@/services/pointsExchange';
import { listOf } from '@/utils/listOf';

/** How many a member may take, and which membership cards entitle to it. */
export function ExchangeNotes({ terms }: { terms: PointsExchangeGoodsRecord | undefined }) {
  // Undefined terms count as a limit of 0, which prints 不限购; a limit of 3 prints 3 件.
  const { each_limit = 0, member_card_ids } = terms ?? {};
  const cards = listOf(member_card_ids);
  return (
    <>
      <Text style={styles.text}>{`限购：${each_limit > 0 ? `${each_limit} 件` : '不限购'}`}</Text>
      {cards.length > 0 && <EntitlingCards ids={cards} />}
    </>
  );
}

function EntitlingCards({ ids }: { ids: number[] }) {
  const navigation = useAppNavigation();
  const all = useCardsOnSale();

  // The ids are matched against the cards on sale: with ids 3 and 9, and cards 3 and 5 on sale,
  // just card 3 is drawn. Until those cards are there, nothing matches.
  const cards = (all ?? []).filter(card => ids.includes(card.id));
  // Without a match the sentence goes too, as no card would stand below it.
  if (cards.length === 0) return null;
  return (
    <>
      <Press accessibilityRole="link" onPress={() => navigation.navigate('card/list')} style={styles.row}>
        <Text style={styles.text}>支持订阅服务，</Text>
        <Text style={[styles.text, styles.link]}>点击开通订阅服务</Text>
        <LucideIcon name="chevron-right" size={14} color={colors.link} />
        <Text style={styles.text}>，获得更多福利</Text>
      </Press>
      <View style={[styles.row, styles.cards]}>
        {cards.map(({ id, title }) => (
          <Press
            key={id}
            accessibilityRole="link"
            onPress={() => navigation.navigate('card/detail', { id })}
            style={styles.card}
          >
            <Text numberOfLines={1} style={styles.cardText}>
              {title}
            </Text>
          </Press>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  text: { color: colors.second, fontSize: 12, lineHeight: 17 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  link: { color: colors.link },
  cards: { gap: 6 },
  card: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 6, backgroundColor: '#F7EBD8' },
  cardText: { color: '#5A3A17', fontSize: 12 },
});
