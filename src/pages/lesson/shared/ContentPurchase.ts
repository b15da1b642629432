/*
 * Lets only lessons and their videos through to the Alipay flow and turns down other content with
 * a reason, before any order is made.
 */
import { buyByAlipay } from '@/pages/pay/shared/buyByAlipay';
import type { Payment } from '@/pages/pay/shared/payments';
import { RelationTypeEnum } from '@/services/relationType';
import { type ContentRelation, virtualOrderService } from '@/services/virtualOrder';

const SOLD = [RelationTypeEnum.LESSON, RelationTypeEnum.LESSON_CONTENT];

export const ContentPurchase = {
  /** Buys a lesson or one of its videos with Alipay. */
  async buy(content: ContentRelation): Promise<Payment> {
    const { relation_type, relation_id } = content;
    if (!SOLD.includes(relation_type)) return { paid: false, reason: '安卓支付宝暂只支持课程购买' };
    // The key joins type and id, so a lesson and a video that both have id 7 count as two
    // purchases.
    return buyByAlipay('virtual_order_buy', `${relation_type}_${relation_id}`, () =>
      virtualOrderService.alipayCreate(content),
    );
  },
};
