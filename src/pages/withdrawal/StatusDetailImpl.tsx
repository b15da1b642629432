/*
 * Loads one withdrawal by the id in the route and shows its state, amount, bank and account.
 * `Loaded` hands the record to `Details` once it is there, and `Details` picks the rows that suit
 * its payment state.
 */
import { StyleSheet } from 'react-native';
import { nightHeader } from '@/components/header/NavHeader';
import { Loaded } from '@/components/Loaded';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { colors } from '@/config/colors';
import { type WithdrawalRecord, withdrawalService } from '@/services/withdrawal';
import { dateTime } from '@/utils/time';
import { Facts } from './facts/Facts';

export const screenProps = { options: standardOptions() };

const PAID = 1;
const FAILED = 2;
/**
 * Indexed by `payment_state`: 0 reads as in progress, 1 as paid. `FAILED`, 2, has no place here,
 * so it falls to the text for failure in `Details`, as would any unknown state.
 */
const STATES = ['处理中', '已打款'];

/** How far a withdrawal has come. */
export default function StatusDetailImpl() {
  useMembersOnly();
  const { id } = useParams<'withdrawal/statusDetail'>();
  // The id is also the load's `subject`, tying what is loaded to this withdrawal.
  const load = useLoad(signal => withdrawalService.info({ id }, { signal }), { subject: id });
  return (
    <ScreenFrame header={nightHeader('提现详情')} contentStyle={styles.page}>
      <Loaded load={load}>{record => <Details record={record} />}</Loaded>
    </ScreenFrame>
  );
}

/**
 * The time of payment appears only once paid; otherwise its place holds `false`, which `Facts`
 * drops. A remark needs both a failure and a text.
 */
const Details = ({ record }: { record: WithdrawalRecord }) => (
  <>
    <Text style={styles.state}>{STATES[record.payment_state] ?? '已失败'}</Text>
    <Facts strong facts={[['提现金额', `￥${record.amount}`]]} />
    <Facts
      facts={[
        ['收款银行', record.bank_name],
        ['申请时间', dateTime(record.create_time)],
        record.payment_state === PAID && ['处理时间', dateTime(record.payment_time)],
        ['交易单号', record.sn],
      ]}
    />
    <Facts
      facts={[
        ['收款账号', record.bank_no],
        ['开户人姓名', record.bank_user],
      ]}
    />
    {record.payment_state === FAILED && !!record.remark && <Facts facts={[['备注', record.remark]]} />}
  </>
);

const styles = StyleSheet.create({
  page: { gap: 10 },
  state: {
    paddingTop: 28,
    paddingBottom: 18,
    color: colors.brand,
    fontSize: 18,
    fontWeight: '600',
    textAlign: 'center',
  },
});
