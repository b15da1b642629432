import { written } from '@/i18n/written';
import type { OrderInvoice } from '@/services/buy';

/** The invoice that a checkout holds; what orders are sent has codes of its own. */
export interface InvoiceChoice {
  /** 0 an ordinary one, 1 none. */
  type: number;
  /** 0 a person, 1 a company. */
  header: number;
  company: string;
  tax_number: string;
}

export const noInvoice: InvoiceChoice = { type: 1, header: 0, company: '', tax_number: '' };

/** The choice without what it does not need; nothing while a company lacks its name or number. */
export function confirmed(choice: InvoiceChoice): InvoiceChoice | undefined {
  if (choice.type !== 0) return noInvoice;
  if (choice.header !== 1) return { ...noInvoice, type: 0 };
  return choice.company.trim() && choice.tax_number.trim() ? choice : undefined;
}

export function invoiceText({ type, header, company }: InvoiceChoice): string {
  if (type !== 0) return '发票';
  return header === 1 ? `公司 ${written(company)}` : '个人';
}

/** What an order is sent. */
export function invoiceOf({ type, header, company, tax_number }: InvoiceChoice): OrderInvoice | undefined {
  if (type !== 0) return undefined;
  return header === 1 ? { type: 1, company, tax_number } : { type: 0 };
}
