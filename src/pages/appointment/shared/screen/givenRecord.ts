import type { Id } from '../api/records';
import { sameId } from '../api/sameId';

/** The record that the calling screen has given, as it is or as JSON, if it is the one asked for. */
export function givenRecord<Item extends { id: Id }>(
  value: Item | string | undefined,
  id: string,
): Item | undefined {
  try {
    const record: Item | null | undefined = typeof value === 'string' ? JSON.parse(value) : value;
    return record?.id && (!id || sameId(record.id, id)) ? record : undefined;
  } catch {
    return undefined;
  }
}
