/*
 * Tells the member that an order is paid. The studio's page forms the body, the result stands as
 * its header, and a popup for this occasion may lie over both. The page and the order are loaded
 * separately, the one by a fixed sign and the other by the id from the route, so neither request
 * waits for the other.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation, useParams } from '@/components/navigation';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import { AppShare } from '@/config/config';
import { amountDue } from '@/pages/order/shared/orderView';
import { BasePage } from '@/pages/page/shared/BasePage';
import { MarketingPopup } from '@/pages/page/shared/MarketingPopup';
import { MODAL_SIGN } from '@/services/modal';
import { orderService } from '@/services/order';
import { pageService } from '@/services/page';
import { WechatClass } from '@/utils/wechat';

export const screenProps = { options: standardOptions() };

const PAGE_SIGN = 40002;

/** What the member sees once an order is paid, with what the studio has laid out below. */
export default function PaySuccessImpl() {
  const { id } = useParams<'pay/success'>();
  // Pulling down reloads this page only; the order is loaded within Result and keeps what it has.
  const page = useLoad(signal => pageService.extra({ sign: PAGE_SIGN }, { signal }), { quiet: true });
  return (
    <ScreenFrame dark title="兑换结果" scroll={false}>
      <BasePage page={page.value} onPullDownRefresh={page.reload} ListHeaderComponent={<Result id={id} />} />
      <MarketingPopup sign={MODAL_SIGN.PAID} />
    </ScreenFrame>
  );
}

/**
 * The tick and the heading don't depend on the loaded order: arriving here is what stands for
 * success. Only the amount waits for the order, so if that load fails the buttons still work, as
 * they need no more than the id.
 */
function Result({ id }: { id: number }) {
  // popTo goes back to an order/detail that is already in the stack instead of putting a second
  // one on top, so going back from there doesn't lead to this result again.
  const navigation = useAppNavigation();
  const { value } = useLoad(signal => orderService.info({ id }, { signal }), { subject: id });
  // Undefined until the order is there, which leaves the amount out rather than showing a wrong
  // one.
  const order = value?.info;
  return (
    <View style={styles.result}>
      <LucideIcon name="check-circle" size={60} strokeWidth={1.5} color="#27BB30" />
      <Text accessibilityRole="header" style={styles.title}>
        兑换成功
      </Text>
      <View style={styles.amount}>
        {order && <GoodsPrice price={amountDue(order)} fontSize={28} fontColor={colors.white} />}
      </View>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <MainButton quiet label="我的积分" onPress={() => navigation.navigate('points/index')} />
        </View>
        <View style={styles.button}>
          <MainButton label="查看订单" onPress={() => navigation.popTo('order/detail', { id })} />
        </View>
      </View>
      {AppShare.orderRewardMiniCover !== '' && <MainButton quiet label="分享给好友" onPress={shareReward} />}
    </View>
  );
}

/**
 * The one cover serves as both the large picture and the thumbnail. The button that calls this is
 * drawn only where a cover is set. It needs nothing from Result, so it stands outside and isn't
 * created on each draw.
 */
const shareReward = () =>
  WechatClass.shareMiniToSession({
    path: '/pages/index/index',
    title: AppShare.orderRewardMiniTitle,
    description: AppShare.orderRewardMiniDescription,
    hdImageData: AppShare.orderRewardMiniCover,
    thumbImage: AppShare.orderRewardMiniCover,
  });

/**
 * The minimum height of the amount holds its place while the order loads, so the buttons below
 * don't jump when the price appears.
 */
const styles = StyleSheet.create({
  result: { alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingTop: 28, paddingBottom: 24 },
  title: { color: colors.white, fontSize: 20, fontWeight: '600' },
  amount: { minHeight: 34 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginTop: 12 },
  button: { flex: 1 },
});
