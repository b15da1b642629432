/*
 * Lists the entries of the member's money log, newest state coming from `walletService.money`
 * through `FlatListCom`. The list is mounted only while `useMembersOnly` reports a login; until
 * then the frame and its header stand empty.
 */
import { nightHeader } from '@/components/header/NavHeader';
import { FlatListCom } from '@/components/list/FlatListCom';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import emptyPicture from '@/images/fetchStatus/inout_empty.png';
import { LedgerRow } from '@/pages/balance/shared/LedgerRow';
import { type AssetsLogEntry, walletService } from '@/services/wallet';

export const screenProps = { options: standardOptions() };

/** What has moved the member's money. */
export default function Inout() {
  const login = useMembersOnly();
  return (
    <ScreenFrame header={nightHeader('收支明细')} scroll={false}>
      {login && (
        <FlatListCom
          service={walletService.money}
          fetchParams={{ type: 2 }}
          renderItem={drawEntry}
          emptyProps={{ source: emptyPicture, desc: '暂无收支明细' }}
        />
      )}
    </ScreenFrame>
  );
}

/**
 * Stands outside the component, so the list gets the same function at each render. Only type 1 is
 * drawn as income, all others as not.
 */
const drawEntry = ({ item: { msg, create_time, amount, type } }: { item: AssetsLogEntry }) => (
  <LedgerRow title={msg} time={create_time} amount={amount} isIncome={type === 1} />
);
