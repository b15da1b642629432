/*
 * Lists the member's recharges, each as a ledger row with its serial number, time and amount.
 */
import { FlatListCom } from '@/components/list/FlatListCom';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { assetsRechargeService, type RechargeRecord } from '@/services/wallet';
import { LedgerRow } from './shared/LedgerRow';

export const screenProps = { options: standardOptions() };

/** What the member has paid in. */
export default function BalanceDetail() {
  // The list is mounted only while login is truthy, so it asks for no records on behalf of someone
  // who isn't logged in.
  const login = useMembersOnly();
  return (
    <ScreenFrame title="充值记录" scroll={false}>
      {login && <FlatListCom service={assetsRechargeService.list} renderItem={drawRecharge} />}
    </ScreenFrame>
  );
}

/**
 * LedgerRow is given the amount as a number, whichever form the record holds it in.
 */
const drawRecharge = ({ item: { sn, create_time, amount } }: { item: RechargeRecord }) => (
  <LedgerRow title={sn} time={create_time} amount={Number(amount)} />
);
