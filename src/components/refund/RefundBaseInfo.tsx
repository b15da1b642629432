/*
 * Lists the facts of a refund application as labelled rows.
 */
import { Fact, Facts } from '@/components/order/Facts';
import { TimeFormat } from '@/components/time/TimeFormat';

interface Props {
  reason?: string;
  /**
   * Shown as it comes, with no currency sign added; only the time goes through a formatter.
   */
  amount?: string;
  num?: number;
  createTime?: number;
  refundNumber?: string;
}

export const RefundBaseInfo = ({ reason, amount, num, createTime, refundNumber }: Props) => (
  <Facts>
    <Fact label="退款原因：">{reason}</Fact>
    <Fact label="退款金额：">{amount}</Fact>
    <Fact label="申请件数：">{num}</Fact>
    <Fact label="申请时间：">
      <TimeFormat value={createTime} />
    </Fact>
    <Fact label="退款编号：">{refundNumber}</Fact>
  </Facts>
);
