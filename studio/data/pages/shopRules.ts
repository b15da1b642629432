/*
 * Builds three pages of terms, each a title and one block of text, as plain data with a fixed id.
 */
import { block } from './blocks.ts';

/**
 * Lines are joined as paragraphs without escaping, so `<` or `&` in a text counts as markup.
 */
const rulePage = (id: number, name: string, lines: string[]) => ({
  id,
  name,
  description: '',
  background_color: '#FFFFFF',
  body: [
    block(
      'rich_text',
      { background_color: '#FFFFFF', padding: 15 },
      { html_content: lines.map(line => `<p>${line}</p>`).join('') },
    ),
  ],
});

/** The terms to which the shop and the points link. */
export const shopRules = [
  rulePage(31, '海淘用户协议', [
    '海外直邮商品由海外仓库直接寄出，清关时需要收货人的真实姓名与身份证号。',
    '商品在原产地销售，可能没有中文标签，您可以在商品详情中查看中文说明。',
    '通常 7 至 15 个工作日送达，清关期间物流信息可能暂停更新。',
  ]),
  rulePage(32, '退换货规则', [
    '海外直邮商品签收后 48 小时内可因质量问题申请退款。',
    '足尖鞋、连体服等贴身商品请保留吊牌，试穿时请勿沾污。',
    '退回商品的运费由责任方承担。',
  ]),
  rulePage(33, '塔币规则', [
    '每日打卡、上课、购物均可获得塔币，确认收货后到账。',
    '塔币可在塔币商城兑换商品，也可在结算时抵扣部分金额。',
    '订单取消或退款时，已使用的塔币原路退回。',
  ]),
];
