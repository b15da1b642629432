/*
 * Shows the member's cards first and then the cards on sale that are not already active for them.
 * Two loads feed it: the held cards, which need a login, and the offers, which don't. When logged
 * in, the offers are drawn inside the held cards' Loaded, because they are filtered by what is
 * held; when logged out they are drawn directly against an empty list.
 */
import { StyleSheet, View } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { Notice } from '@/components/Notice';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import { memberCardService, type UserCardRecord } from '@/services/memberCard';
import { useStore } from '@/store/hooks';
import { CardFace, HeldCardFace } from './CardFace';
import { termOf } from './cardTexts';

export const screenProps = { options: standardOptions() };

/**
 * The offers are drawn in one go without paging, so a single page of up to 100 rows is asked for.
 */
const ALL = { page: 1, rows: 100 };
/**
 * Stands for the holdings of someone who is not logged in; with it, nothing is filtered out and
 * the heading speaks of a first card.
 */
const none: UserCardRecord[] = [];

/** The cards that the member holds, and those on sale. */
export default function MemberCardList() {
  const navigation = useAppNavigation();
  const login = useStore(state => state.user.login);
  // Waits for the login, and loads again on return to the screen, as a purchase on a page opened
  // from here changes the list.
  const held = useLoad(signal => memberCardService.myCards({}, { signal }), { wait: !login, onReturn: true });
  const sale = useLoad(signal => memberCardService.list(ALL, { signal }), { onReturn: true });

  // Takes the held cards as an argument so that both branches below can share it.
  const offers = (own: UserCardRecord[]) => (
    <Loaded load={sale}>
      {({ list }) => {
        // Only active cards are removed from the offers, so one that has run out can be bought
        // again. With card 3 active and card 5 expired, offers of 3, 5 and 7 come down to 5 and 7.
        // The comparison needs member_card_id, the id of the card itself; member_card_user_id
        // names the member's holding.
        const active = own.filter(card => card.status === 'active').map(card => card.member_card_id);
        const offered = list.filter(card => !active.includes(card.id));
        // The notice appears only when the page would otherwise be empty. If the member holds
        // cards and nothing more is on offer, the section is simply left out.
        if (own.length + offered.length === 0) return <Notice icon="crown" title="暂时没有会员卡" />;
        return (
          offered.length > 0 && (
            <View style={styles.section}>
              <Text style={styles.heading}>{own.length > 0 ? '更多会员卡' : '开通会员卡'}</Text>
              {offered.map(card => (
                <Press key={card.id} onPress={() => navigation.navigate('card/detail', { id: card.id })}>
                  <CardFace card={card} time={termOf(card)} price={card} />
                </Press>
              ))}
            </View>
          )
        );
      }}
    </Loaded>
  );

  // Without a login the held cards are not reloaded; Promise.all accepts the false that stands in
  // for them.
  return (
    <ScreenFrame
      dark
      title="会员卡"
      onRefresh={() => Promise.all([sale.reload(), login && held.reload()])}
      contentStyle={styles.content}
    >
      {login ? (
        <Loaded load={held}>
          {({ list }) => (
            <>
              {list.length > 0 && (
                <View style={styles.section}>
                  <Text accessibilityRole="header" style={styles.heading}>
                    我的会员卡
                  </Text>
                  {list.map(card => (
                    <Press
                      key={card.member_card_user_id}
                      onPress={() => navigation.navigate('card/myDetail', { id: card.member_card_user_id })}
                    >
                      <HeldCardFace card={card} />
                    </Press>
                  ))}
                </View>
              )}
              {offers(list)}
            </>
          )}
        </Loaded>
      ) : (
        offers(none)
      )}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: 28, paddingHorizontal: 16, paddingTop: 8 },
  section: { gap: 14 },
  heading: { color: colors.white, fontSize: 18, fontWeight: '600' },
});
