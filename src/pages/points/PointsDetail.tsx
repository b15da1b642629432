/*
 * Splits the member's coin history into two tabs, each a list from the same service under another
 * `type`. The lists are drawn only once `useMembersOnly` gives a login.
 */
import { FlatListCom } from '@/components/list/FlatListCom';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { CustomTabView } from '@/components/tabs/CustomTabView';
import { useMembersOnly } from '@/components/useMembersOnly';
import { walletService } from '@/services/wallet';
import { drawPoints } from './log/drawPoints';

export const screenProps = { options: standardOptions('积分明细') };

/**
 * `type` is what tells the two lists apart: 1 is asked for earnings, 2 for spending.
 */
const page = (type: number) => (
  <FlatListCom service={walletService.points} fetchParams={{ type }} renderItem={drawPoints} />
);

/**
 * Built once outside the component, so a new render hands over the same tabs and elements.
 */
const tabs = [
  { key: 'get', title: '获取', component: page(1) },
  { key: 'use', title: '使用', component: page(2) },
];

/** The coins that the member has earned, and those spent. */
export default function PointsDetail() {
  const login = useMembersOnly();
  return (
    <ScreenFrame title="积分明细" scroll={false}>
      {login && <CustomTabView tabs={tabs} />}
    </ScreenFrame>
  );
}
