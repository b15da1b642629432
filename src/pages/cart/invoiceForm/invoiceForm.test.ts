/*
 * Checks which missing field an invoice draft reports first, how a draft becomes the result, and
 * how chosen regions are put into words.
 */
import { emptyInvoice, regionText, resultOf, whatIsMissing } from './invoiceForm';

/**
 * Keeps the company header of `emptyInvoice`, so the company fields are asked for too; the cases
 * spread it and change one thing.
 */
const complete = {
  ...emptyInvoice,
  company: '晨雾文化',
  number: '9131',
  name: '周雨',
  phone: '139',
  region: [1, 20, 201],
  address: '北京西路 8 号',
};

// Where several fields are empty, the first one asked for is expected. Header 1 skips the company
// fields, and type 3 asks for nothing.
test.each([
  [emptyInvoice, '请输入公司名称'],
  [{ ...emptyInvoice, header: 1 }, '请输入收票人姓名'],
  [{ ...emptyInvoice, type: 3 }, undefined],
  [{ ...complete, region: [1, 20] }, '请选择收票人地区'],
  [complete, undefined],
])('%j lacks %s', (draft, missing) => {
  expect(whatIsMissing(draft)).toBe(missing);
});

test('what was typed before the header changed is handed back as well', () => {
  expect(resultOf({ ...complete, header: 1 })).toMatchObject({ company: '晨雾文化', area: '1,20,201' });
});

test('regions are named by their path, or by what was chosen where it is unknown', () => {
  const district = { value: 201, label: '静安区', children: [] };
  const city = { value: 20, label: '上海市', children: [district] };
  const regions = [{ value: 1, label: '上海', children: [city] }];
  expect(regionText(regions, [1, 20])).toBe('');
  expect(regionText(regions, [1, 20, 201])).toBe('上海,上海市,静安区');
  expect(regionText([], [1, 20, 201])).toBe('1,20,201');
});
