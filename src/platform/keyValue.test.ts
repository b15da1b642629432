/*
 * Follows one sign-in record through moving, replacing, reinstalling, a lost key and removal. Two
 * maps play the plain and the protected storage, and the steps build on each other's state, so
 * their order matters.
 */
import { keyValue } from './keyValue.ts';

const mockPlain = new Map<string, string>();
const mockProtected = new Map<string, string>();
jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (key: string) => mockPlain.get(key) ?? null,
  setItem: async (key: string, text: string) => void mockPlain.set(key, text),
  removeItem: async (key: string) => void mockPlain.delete(key),
}));
// The text "of a lost key" plays a record that can be neither read nor overwritten, only deleted.
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => {
    const text = mockProtected.get(key) ?? null;
    if (text === 'of a lost key') throw new Error('Could not decrypt');
    return text;
  },
  setItemAsync: async (key: string, text: string) => {
    if (mockProtected.get(key) === 'of a lost key') throw new Error('Could not encrypt');
    mockProtected.set(key, text);
  },
  deleteItemAsync: async (key: string) => void mockProtected.delete(key),
}));

test('the sign-in record is kept in the protected storage, for this installation of the app only', async () => {
  mockPlain.set('token', 'of an earlier build');
  expect(await keyValue.get('token')).toBe('of an earlier build');
  // The first read has moved the record: the plain store now holds just the marker.
  expect([...mockPlain.values(), ...mockProtected.values()]).toEqual(['guarded', 'of an earlier build']);
  await keyValue.set('token', 'new');
  expect(await keyValue.get('token')).toBe('new');

  // Plays a new installation: the protected record survives, but without its marker it is not
  // used.
  mockPlain.clear();
  expect(await keyValue.get('token')).toBeNull();

  // It may be readable again in a moment: only another sign-in takes its place.
  await keyValue.set('token', 'of a lost key');
  await expect(keyValue.get('token')).rejects.toThrow();
  // The failed read must delete neither the marker nor the record.
  expect([mockPlain.size, mockProtected.size]).toEqual([1, 1]);
  // The first write fails on the old record; it succeeds after that is deleted.
  await keyValue.set('token', 'next');
  await keyValue.remove('token');
  expect([mockPlain.size, mockProtected.size]).toEqual([0, 0]);
});
