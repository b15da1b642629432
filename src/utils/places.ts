interface Address {
  /** The names of its regions. */
  combine_detail?: string | null;
  address?: string | null;
}

/** An address in one line, without what is missing of it. */
export const addressText = ({ combine_detail, address }: Address) =>
  [combine_detail, address].filter(Boolean).join(' ');
