/** Numbers shown without giving them away whole. */
export const Shy = {
  /** The middle of an eleven-digit number is hidden; any other text stays as it is. */
  phone: (number?: string | null): string | null =>
    number ? number.replace(/^(\d{3})\d{4}(\d{4})$/, '$1****$2') : null,

  idcard: (number?: string | null): string | null =>
    number
      ? number.slice(0, 3) + '*'.repeat(Math.max(number.length - 7, 0)) + number.slice(3).slice(-4)
      : null,
};
