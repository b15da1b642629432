/*
 * Lists an order's number, with a button that copies it, and the time it was placed. A second
 * block with the means and time of payment follows only for a paid order.
 */
import { copyText } from '@/components/copyText';
import { TimeFormat } from '@/components/time/TimeFormat';
import { Fact, Facts } from './Facts';
import { OrderButton } from './OrderButton';

interface Props {
  orderNumber?: string;
  createTime?: number;
  /** 0 while unpaid. */
  payTime?: number;
  payment?: string;
}

/**
 * Without a `payTime` the default 0 hides the second block, even if `payment` is given.
 */
export const OrderBaseInfo = ({ orderNumber = '', createTime, payTime = 0, payment }: Props) => (
  <>
    <Facts>
      <Fact
        label="订单编号："
        after={<OrderButton text="复制" onPress={() => void copyText(String(orderNumber))} />}
      >
        {orderNumber}
      </Fact>
      <Fact label="下单时间：">
        <TimeFormat value={createTime} />
      </Fact>
    </Facts>
    {payTime > 0 && (
      <Facts>
        <Fact label="兑换方式：">{payment}</Fact>
        <Fact label="兑换时间：">
          <TimeFormat value={payTime} />
        </Fact>
      </Facts>
    )}
  </>
);
