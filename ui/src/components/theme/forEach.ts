/** Visits every enumerable key of the record, inherited ones too. */
export function forEach(record: Record<string, unknown>, visit: (key: string, value: unknown) => void) {
  for (const key in record) visit(key, record[key]);
}
