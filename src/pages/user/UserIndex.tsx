/*
 * Draws the member's own tab: profile, shortcuts, study figures, membership card, further entries
 * and contacts. Login, figures and the card flag come from the store, while useMemberTab supplies
 * the teacher, the reminder dot and the refresh. Guests see the page too, but the settings icon,
 * the profile and the three shortcuts pass through asMember, which sends them to login. Membership
 * reads the same store state and loads the details of the held card by itself.
 */
import { StyleSheet, View } from 'react-native';
import { NavHeader } from '@/components/header/NavHeader';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import { appointmentStoreId, primaryBackgroundColor } from '@/config/config';
import { tx } from '@/i18n/tx';
import { FloatPlayer } from '@/music/shared/FloatPlayer';
import { isAppStoreSubscription } from '@/pages/card/shared/cardView';
import { memberCardService } from '@/services/memberCard';
import { useStore } from '@/store/hooks';
import { Entries } from './tab/Entries';
import { MixGrid } from './tab/MixGrid';
import { cardUserView, cardView } from './tab/memberView';
import { ProfileBlock } from './tab/ProfileBlock';
import { ServiceContacts } from './tab/ServiceContacts';
import { StudyGrid } from './tab/StudyGrid';
import { TeacherEntry } from './tab/TeacherEntry';
import { UserMemberEntry } from './tab/UserMemberEntry';
import { useMemberTab } from './tab/useMemberTab';

export const screenProps = { options: standardOptions('个人中心') };

const storeId = appointmentStoreId;

/** The member's own centre. */
export default function UserIndex() {
  const navigation = useAppNavigation();
  const { teacher, reminder, refresh } = useMemberTab();
  const { login, assetsInfo, hasMemberCard } = useStore(state => state.user);
  // As long as a signed-in member's hasMemberCard is undefined, a dash stands in for the figure,
  // so that a value not known yet is not read as a real one. Once the flag is true or false, a
  // figure of 90 passes through as 90. A guest gets the stored figure unchanged.
  const minutes = (read?: number) => (login && hasMemberCard === undefined ? '–' : read);

  /** A guest is asked to sign in first. */
  const asMember = (open: () => void) => () => (login ? open() : navigation.navigate('login'));

  // FloatPlayer is a sibling of ScreenFrame, so it is not laid out among the page's blocks with
  // their padding and gaps.
  return (
    <View style={styles.screen}>
      <ScreenFrame
        dark
        onRefresh={refresh}
        contentStyle={styles.content}
        header={
          <NavHeader
            dark
            title="个人中心"
            right={
              <LucideIcon
                name="setting"
                size={22}
                color={colors.white}
                accessibilityLabel={tx('设置')}
                onPress={asMember(() => navigation.navigate('user/setting'))}
              />
            }
          />
        }
      >
        <ProfileBlock onPress={asMember(() => navigation.navigate('user/info'))} />
        <MixGrid
          columnNum={3}
          data={[
            {
              icon: <EntryIcon name="cube-outline" />,
              title: '我的课程',
              onPress: asMember(() => navigation.navigate('user/lesson/list')),
            },
            {
              icon: <EntryIcon name="heart-outline" />,
              title: '收藏',
              onPress: asMember(() => navigation.navigate('user/favorit')),
            },
            {
              icon: <EntryIcon name="calendar-days" dot={reminder} />,
              title: '实体约课',
              onPress: asMember(() => navigation.navigate('appointment/my')),
            },
          ]}
        />
        {teacher && (
          <TeacherEntry
            name={teacher.name}
            onPress={() => navigation.navigate('appointment/teacher', { storeId })}
          />
        )}
        <StudyGrid all={minutes(assetsInfo.all_duration)} week={minutes(assetsInfo.week_duration)} />
        <Membership />
        <Entries />
        <ServiceContacts />
      </ScreenFrame>
      <FloatPlayer />
    </View>
  );
}

/**
 * The fragment adds no view of its own, so the absolutely placed dot takes its corner from
 * whichever view the grid puts around the icon. Wrapping or moving the icon therefore moves the
 * dot.
 */
const EntryIcon = ({ name, dot = false }: { name: IconName; dot?: boolean }) => (
  <>
    <LucideIcon name={name} size={22} color={colors.white} />
    {dot && <View testID="reminder" style={styles.dot} />}
  </>
);

/** The member's card, or an offer of one. */
function Membership() {
  const navigation = useAppNavigation();
  const { login, assetsInfo, hasMemberCard } = useStore(state => state.user);
  // Null covers three cases: a guest, a member without a card, and a member whose card is not
  // known yet. Only the unknown prop below tells the last one from the others.
  const held = login && hasMemberCard ? assetsInfo.member_card : null;
  // Zero means that there is no card to ask about; it makes the load below wait and turns openCard
  // into openList.
  const id = held?.member_card_user_id ?? 0;
  const { value: info } = useLoad(
    signal => memberCardService.userCardInfo({ member_card_user_id: id }, { signal }),
    { subject: id, wait: id === 0 },
  );
  const cardUser = cardUserView(held);

  const openList = () => navigation.navigate(login ? 'card/list' : 'login');
  // An id of 12 opens the details of card 12. With 0 a member gets to the card list and a guest to
  // login.
  const openCard = () => (id ? navigation.navigate('card/myDetail', { id }) : openList());

  // The primary button is hidden only when the card is active and its order is an App Store
  // subscription. The order comes from the load, so info may still be undefined here and
  // isAppStoreSubscription has to accept a missing order.
  return (
    <UserMemberEntry
      card={cardView(held)}
      cardUser={cardUser}
      unknown={login && hasMemberCard === undefined}
      hidePrimary={cardUser?.status === 'active' && isAppStoreSubscription(info?.order)}
      onPressPrimary={openList}
      onPressSecondary={openCard}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: primaryBackgroundColor },
  content: { paddingHorizontal: 16, gap: 16 },
  dot: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: '#FF4D4F',
  },
});
