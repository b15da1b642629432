import type { InvoiceFormResult } from '@/navigation/params/shop';
import type { AreaOption } from '@/utils/areaOptions';
import { getPickerText } from '@/utils/pickerText';

export const NO_INVOICE = 3;
export const COMPANY = 2;

/** The form while it is filled in; `region` holds the chosen value of each level. */
export interface InvoiceDraft extends Omit<InvoiceFormResult, 'area'> {
  region: AreaOption['value'][];
}

export const emptyInvoice: InvoiceDraft = {
  type: 1,
  header: COMPANY,
  company: '',
  number: '',
  name: '',
  phone: '',
  region: [],
  address: '',
};

const LEVELS = 3;

const OF_COMPANIES: [keyof InvoiceDraft, string][] = [
  ['company', '请输入公司名称'],
  ['number', '请输入纳税人识别号'],
];
const OF_ALL: [keyof InvoiceDraft, string][] = [
  ['name', '请输入收票人姓名'],
  ['phone', '请输入收票人手机号'],
  ['region', '请选择收票人地区'],
  ['address', '请输入收票人地址'],
];

/** What the member still has to fill in. */
export function whatIsMissing(draft: InvoiceDraft): string | undefined {
  if (draft.type === NO_INVOICE) return undefined;
  const asked = draft.header === COMPANY ? [...OF_COMPANIES, ...OF_ALL] : OF_ALL;
  const isFilled = (field: keyof InvoiceDraft) =>
    field === 'region' ? draft.region.length >= LEVELS : String(draft[field]).trim() !== '';
  return asked.find(([field]) => !isFilled(field))?.[1];
}

export const resultOf = ({ region, ...form }: InvoiceDraft): InvoiceFormResult => ({
  ...form,
  area: region.join(','),
});

/** The names of the chosen regions; nothing until one of each level is chosen. */
export function regionText(regions: AreaOption[], region: AreaOption['value'][]): string {
  if (region.length < LEVELS) return '';
  try {
    return getPickerText(regions, region.slice(0, LEVELS));
  } catch {
    return region.filter(value => value !== '').join(',');
  }
}
