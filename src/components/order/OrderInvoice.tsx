/*
 * Shows the kind of invoice and, for a company, its name and tax number.
 */
import { written } from '@/i18n/written';
import type { OrderRecord } from '@/services/order';
import { Fact, Facts } from './Facts';

const PERSON = 0;
const COMPANY = 1;

interface Props {
  invoice?: NonNullable<OrderRecord['extend_order_invoice']>;
}

/**
 * The default covers an order without an invoice, which is then shown as one for a person, with no
 * company facts.
 */
export const OrderInvoice = ({ invoice = { type: PERSON, company: '', tax_number: '' } }: Props) => (
  <Facts>
    <Fact label="发票类型：">{invoice.type === PERSON ? '个人' : '公司'}</Fact>
    {invoice.type === COMPANY && (
      <>
        <Fact label="公司名称：">{written(invoice.company)}</Fact>
        <Fact label="公司税号：">{invoice.tax_number}</Fact>
      </>
    )}
  </Facts>
);
