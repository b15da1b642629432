/*
 * Puts the member's coin balance above the list of its movements, under a gold header that links
 * to the rules. The list and the balance load separately: the list asks the wallet service, while
 * its head reads the shared assets. The link to the rules first asks the studio which page holds
 * them and then opens that page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { NavHeader } from '@/components/header/NavHeader';
import { FlatListCom } from '@/components/list/FlatListCom';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useAssetsLoad } from '@/components/useAssets';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import emptyPicture from '@/images/fetchStatus/inout_empty.png';
import coin from '@/images/goods/coin.png';
import { Figure } from '@/pages/balance/shared/Figure';
import { pointsMallService } from '@/services/pointsMall';
import { walletService } from '@/services/wallet';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { drawPoints } from './log/drawPoints';

export const screenProps = { options: standardOptions() };

/**
 * The header bar and the top of the gradient share this colour, so the one runs into the other
 * without an edge.
 */
const GOLD = '#BC8640';

/** The member's coins and what has moved them. */
export default function PointsImpl() {
  // Nothing is loaded for a visitor: both the list and its head wait for the login.
  const login = useMembersOnly();
  return (
    <ScreenFrame
      header={<NavHeader left dark title="积分" backgroundColor={GOLD} right={<Rules />} />}
      scroll={false}
    >
      {login && (
        <FlatListCom
          service={walletService.points}
          renderItem={drawPoints}
          ListHeaderComponent={<Head />}
          emptyProps={{ source: emptyPicture, desc: '暂无相关明细' }}
        />
      )}
    </ScreenFrame>
  );
}

/**
 * Drawn as the head of the list, above the first movement.
 */
function Head() {
  // One load serves the large figure and both parts below it, so they show the same state. The
  // figure gets the whole load, the parts just its value.
  const load = useAssetsLoad();
  // Undefined until the assets are known. The parts then show their titles without a number; once
  // assets are there, missing `present_points` count as 0, so "not known yet" and "none" look
  // different.
  const assets = load.value;
  return (
    <>
      <LinearGradient colors={[GOLD, '#DDB074']}>
        <View style={styles.figures}>
          <Figure color={colors.white} load={load} read={({ points }) => points} />
          <View style={styles.parts}>
            <Part title="可使用" points={assets?.points} />
            <Part title="结算中" points={assets && (assets.present_points ?? 0)} />
          </View>
        </View>
      </LinearGradient>
      <Text accessibilityRole="header" style={styles.caption}>
        收支明细
      </Text>
    </>
  );
}

/**
 * The title is translated by itself and the number added afterwards, since the joined text would
 * differ with each amount.
 */
const Part = ({ title, points = '' }: { title: string; points?: number | string }) => (
  <View style={styles.part}>
    <Image source={coin} style={styles.coin} />
    <Text style={styles.partText}>{`${tx(title)} ${points}`}</Text>
  </View>
);

/**
 * Looks up the page with the rules on each press instead of when the screen opens.
 */
function Rules() {
  const navigation = useAppNavigation();
  const [open] = useWrite(async () => {
    const reply = await pointsMallService.pageRule({});
    // A failed reply has no result to read an id from, so its reason is shown and the member stays
    // here.
    if (!succeeded(reply)) return toasts.fail(reasonOf(reply));
    const { id } = reply.result;
    // Written as a negation so that a missing id is caught as well as 0: `undefined > 0` is false
    // too. With a valid id the page opens only while this screen is still in front, so a late
    // reply doesn't pull a member who has moved on.
    if (!(id > 0)) toasts.fail('积分规则设置有误');
    else if (navigation.isFocused()) navigation.navigate('page/detail', { id });
  });
  return (
    <Press accessibilityRole="link" onPress={() => void open()} style={styles.rules}>
      <Text style={styles.rulesText}>规则说明</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  figures: { alignItems: 'center', gap: 12, paddingTop: 18, paddingBottom: 26 },
  parts: { flexDirection: 'row', gap: 28 },
  part: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  coin: { width: 16, height: 16 },
  partText: { color: colors.white, fontSize: 13 },
  rules: { minHeight: 40, justifyContent: 'center' },
  rulesText: { color: colors.white, fontSize: 14 },
  caption: {
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 10,
    color: colors.text,
    fontSize: 16,
    fontWeight: '600',
    backgroundColor: colors.white,
  },
});
