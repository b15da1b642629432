export type MoneyValue = number | string | null | undefined;

const textOf = (value: MoneyValue) => String(value ?? '');

/** Money as text: always cut after two decimals, never rounded. */
export const Amount = {
  /** Without stray characters, as short as it came: 12.5 stays "12.5". */
  amount: (value: MoneyValue): string =>
    textOf(value)
      .replace(/^0(\d+)$/, '$1')
      .replace(/[^\d.]+$/, '')
      .replace(/(\.\d?)\.+/, '$1')
      .replace(/^(\d+\.\d{2}).+/s, '$1'),

  /** For display, with two decimals. */
  overFormat(value: MoneyValue): string {
    const text = textOf(value);
    const plain = /^(?!0\d)(\d+)\.?(\d{0,2})$/.exec(text);
    if (plain) return `${plain[1]}.${(plain[2] ?? '').padEnd(2, '0')}`;
    const cut = /^(?!0\d)\d+\.\d{2}/.exec(text);
    if (cut) return cut[0];
    return /\d+\.?\d*/.exec(text.replace(/^0+(?=\d)/, ''))?.[0] ?? '0.00';
  },

  /** What a money field keeps of the text typed into it. */
  input(typed: string): string {
    if (typed.startsWith('.')) return '';
    const [whole = '', ...decimals] = typed
      .replace(/^0\d+/, '0')
      .replace(/[^\d.]/g, '')
      .split('.');
    return decimals.length > 0 ? `${whole}.${decimals.join('').slice(0, 2)}` : whole;
  },
};

/** A cost of an order, as the studio has told it. */
export const yuan = (amount: MoneyValue) => `¥${amount ?? '0.00'}`;

/** "8.5折" leaves 85 % of the price. */
export const percentOff = (discount: number | string) => Math.round(100 - Number(discount) * 10);
