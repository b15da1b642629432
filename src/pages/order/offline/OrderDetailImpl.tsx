/*
 * Shows the codes of one order, read by the id in the route, with the store above them when there
 * is one and the order's facts below. One load feeds both the drawing and useLiveState, which asks
 * for another reading as long as a code is open. Codes are spaced just for display: 123456789012
 * is drawn as 1234 5678 9012, with no blank at the end.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { useParams } from '@/components/navigation';
import { Fact, Facts } from '@/components/order/Facts';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { TimeFormat } from '@/components/time/TimeFormat';
import { type Load, useLoad } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { colors } from '@/config/colors';
import { orderVirtualService, type VirtualOrderInfo } from '@/services/orderVirtual';
import { StoreRow } from './StoreRow';
import { isUsed, stateText } from './voucherState';

export const screenProps = { options: standardOptions('') };

/**
 * Milliseconds between the end of one reading and the start of the next, so a slow answer
 * stretches the rhythm instead of piling up requests.
 */
const PAUSE = 5000;

/** While the member stands at the counter, the codes turn used by themselves. */
function useLiveState({ value, loading, reload }: Load<VirtualOrderInfo>): void {
  // A screen that lies under another one stays mounted, so focus has to be asked for to stop the
  // readings there.
  const focused = useIsFocused();
  // False until the first value is there. States 1 and 0 give true, states 1 and 1 give false, and
  // with that the repeated reading ends.
  const open = value?.package_virtual.some(code => !isUsed(code.state)) ?? false;
  useEffect(() => {
    // Waiting for loading to end keeps two readings from overlapping. When loading turns false the
    // effect runs again, and that starts the next pause.
    if (!focused || !open || loading) return;
    const timer = setTimeout(reload, PAUSE);
    // Drops the pending reading when the screen loses focus, is left, or begins to load for
    // another reason such as a pull.
    return () => clearTimeout(timer);
  }, [focused, open, loading, reload]);
}

/** The write-off codes of what is redeemed in a store, and the way there. */
export default function OrderDetailImpl() {
  useMembersOnly();
  const { id } = useParams<'order/offline/detail'>();
  const load = useLoad(signal => orderVirtualService.info({ id }, { signal }), {
    subject: id,
    onReturn: true,
    quiet: true,
  });
  // Must get the same load that is drawn below, or a code redeemed at the counter would not change
  // on the screen.
  useLiveState(load);
  return (
    <ScreenFrame title="核销码" onRefresh={load.reload} contentStyle={styles.content}>
      <Loaded load={load}>
        {({ supplier, package_virtual, order, goods_num }) => (
          <>
            {supplier && <StoreRow store={supplier} />}
            <View style={styles.codes}>
              {package_virtual.map(({ verify_code, state }) => (
                <View key={verify_code} style={styles.code}>
                  <Text selectable style={[styles.number, isUsed(state) && styles.used]}>
                    {spaced(verify_code)}
                  </Text>
                  <Text style={[styles.state, isUsed(state) && styles.faint]}>{stateText(state)}</Text>
                </View>
              ))}
              <Text style={styles.hint}>到店后向工作人员出示核销码</Text>
            </View>
            <Facts>
              <Fact label="单号：">{order.sn}</Fact>
              <Fact label="下单时间：">
                <TimeFormat value={order.create_time} />
              </Fact>
              <Fact label="商品数量：">{goods_num}</Fact>
            </Facts>
          </>
        )}
      </Loaded>
    </ScreenFrame>
  );
}

/** Groups of four can be read out. */
const spaced = (code: string) => code.replace(/(.{4})(?=.)/g, '$1 ');

const styles = StyleSheet.create({
  content: { gap: 10, paddingTop: 10 },
  codes: { alignItems: 'center', gap: 20, padding: 24, backgroundColor: colors.white },
  code: { alignItems: 'center', gap: 6 },
  number: { color: colors.text, fontSize: 30, fontWeight: '700', fontVariant: ['tabular-nums'] },
  used: { color: colors.off, textDecorationLine: 'line-through' },
  state: { color: colors.brand, fontSize: 14 },
  faint: { color: colors.quiet },
  hint: { color: colors.quiet, fontSize: 13 },
});
