/** The fields that hold something: absent ones, false, 0 and empty text go. */
export function given<Fields extends object>(fields: Fields): Partial<Fields> {
  const kept: Partial<Fields> = {};
  for (const name in fields) if (fields[name]) kept[name] = fields[name];
  return kept;
}
