const isEmptyRecord = (value: unknown) =>
  typeof value === 'object' &&
  value !== null &&
  Object.getPrototypeOf(value) === Object.prototype &&
  Object.keys(value).length === 0;

/** Deletes from `record` what holds nothing: null, empty texts, lists and records. Zero and false stay. */
export function removeEmpty<Data extends object>(record: Data): Data {
  for (const [key, value] of Object.entries(record)) {
    if (isEmptyRecord(value) || ['', '[]', 'null', 'undefined'].includes(String(value))) {
      Reflect.deleteProperty(record, key);
    }
  }
  return record;
}
