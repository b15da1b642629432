import { type Call, type Member, Refusal, type Studio, text } from '../../studio.ts';
import { type Address, addresses, PICK_UP } from './addresses.ts';
import type { Sku } from './goods.ts';
import { type Draft, type Invoice, orders } from './orders.ts';

/** Where an order goes: to an address of the member, or to the front desk when nothing is sent. */
function receiver(studio: Studio, member: Member, id: unknown, lines: { sku: Sku }[]): Address {
  if (lines.every(({ sku }) => sku.goods.sample.virtual) && Number(id) === PICK_UP.id) return PICK_UP;
  if (!Number(id)) throw new Refusal(1, '请选择收货地址');
  const address = studio.use(addresses).find(member, id);
  if (!address.idcard && lines.some(({ sku }) => sku.goods.sample.overseas)) {
    throw new Refusal(1, '海外直邮商品需要收货人身份证信息');
  }
  return address;
}

function readInvoice(value: unknown): Invoice | undefined {
  if (typeof value !== 'object' || value === null) return undefined;
  const { type, company, tax_number } = value as Record<string, unknown>;
  const invoice = { type: Number(type), company: text(company), tax_number: text(tax_number) };
  if (invoice.type === 1 && !(invoice.company && invoice.tax_number)) throw new Refusal(1, '请完善发票信息');
  return invoice;
}

/** Places what a checkout asks for. Answers with what it hands to the cashier. */
export function placeOrder(
  studio: Studio,
  { data, member }: Call,
  draft: Omit<Draft, 'member' | 'address' | 'invoice' | 'message'>,
) {
  const buyer = member();
  const { id, sn, payment, state } = studio.use(orders).place({
    ...draft,
    member: buyer,
    address: receiver(studio, buyer, data.address_id, draft.lines),
    invoice: readInvoice(data.invoice),
    message: text(data.message),
  });
  return { id, sn, state, pay_sn: payment.pay_sn };
}
