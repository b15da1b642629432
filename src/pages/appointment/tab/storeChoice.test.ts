/*
 * Checks the order in which candidates for the store are tried, and what becomes of a remembered
 * store once the stores on offer are known.
 */
import { resolveAppointmentStoreId, validateCachedAppointmentStore } from './storeChoice';

test.each([
  ['the requested store first', { requested: 'B', cached: 'A', offered: ['A', 'B'] }, 'B'],
  ['the remembered one when that is not offered', { requested: 'X', cached: 'A', offered: ['A'] }, 'A'],
  ['the member’s own, offered or not', { requested: 'X', current: 'C', fallback: 'A', offered: ['A'] }, 'C'],
  ['the first on offer at last', { fallback: 'Z', offered: ['', 'A', 'B'] }, 'A'],
  ['none when none is offered', { requested: 'X', cached: 'X', fallback: 'X', offered: [] }, ''],
])('takes %s', (_, { requested = '', cached, current, fallback = '', offered }: Case, expected) => {
  // A candidate left out of a row arrives as empty or undefined and is passed over.
  const chosen = resolveAppointmentStoreId({
    requestedStoreId: requested,
    cachedStoreId: cached,
    currentStoreId: current,
    fallbackStoreId: fallback,
    availableStoreIds: offered,
  });
  expect(chosen).toBe(expected);
});

interface Case {
  requested?: string;
  cached?: string;
  current?: string;
  fallback?: string;
  offered: string[];
}

// In the second row 'A' is no longer offered and must be removed; the blank and the repeated 'B'
// don't count, which leaves 'B' as the one store.
test.each([
  ['A', ['A', 'B'], ['A', false, '']],
  ['A', ['B', '', 'B'], ['', true, 'B']],
  ['', ['B', 'C'], ['', false, '']],
])('remembering %j with %j on offer', (cachedStoreId, availableStoreIds, expected) => {
  const verdict = validateCachedAppointmentStore({ cachedStoreId, availableStoreIds });
  // Compares by position, so the rows depend on the order of the properties in the returned
  // object.
  expect(Object.values(verdict)).toEqual(expected);
});
