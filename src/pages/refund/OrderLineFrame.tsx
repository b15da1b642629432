/*
 * Loads one order line by its id and passes it to the caller's render function, below a card of
 * the goods. Loaded stands between the two, so what the caller draws can count on a line being
 * there.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { RefundGoodsCard } from '@/components/refund/RefundGoodsCard';
import { ScreenFrame } from '@/components/ScreenFrame';
import { useLoad } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { type OrderGoodsInfo, orderService } from '@/services/order';

interface Props {
  /** Of the order's line. */
  id: number;
  title: string;
  /**
   * Held back until the line has a value, so a submit button given here can't be pressed before
   * that.
   */
  footer?: ReactNode;
  children: (line: OrderGoodsInfo) => ReactNode;
}

/** A screen about one line of an order, which stands at its top. */
export function OrderLineFrame({ id, title, footer, children }: Props) {
  useMembersOnly();
  // Tied to the line's id, which is both the request and the load's subject.
  const load = useLoad(signal => orderService.goodsInfo({ id }, { signal }), { subject: id });
  return (
    <ScreenFrame title={title} footer={load.value && footer}>
      <Loaded load={load}>
        {line => (
          <View style={{ gap: 10 }}>
            <RefundGoodsCard
              goodsTitle={line.goods_title}
              goodsImg={line.goods_img}
              goodsSpec={line.goods_spec_string}
              goodsNum={line.goods_num}
            />
            {children(line)}
          </View>
        )}
      </Loaded>
    </ScreenFrame>
  );
}
