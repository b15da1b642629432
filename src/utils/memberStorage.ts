import { files } from '@/platform/files';
import { changeStored, removeStored } from './changeStored';
import { isRecord } from './isRecord';

/** The keys of what is stored for one member alone. It stays when they sign out, and goes with their account. */
export const memberKeys = {
  musicLibrary: (member: number) => `music.library.v1.${member}`,
  musicPlaylists: (member: number) => `music-playlists-v1:${member}`,
  musicRights: (member: number) => `music-rights-v1:${member}`,
  musicCacheMode: (member: number) => `music-cache-mode-v1:${member}`,
  /** 0 stands for all guests. */
  searchHistory: (member: number) => (member ? `search_history:${member}` : 'search_history'),
};

/** Records that hold entries of several members, named by `memberEntry`. */
const SHARED = [
  'lessonPlaces',
  'confirmedPayments',
  'openAlipayPayments',
  'openRecharges',
  'cartSetAside',
] as const;
export type SharedRecord = (typeof SHARED)[number];

export const memberEntry = (member: number, what: string | number) => `${member}_${what}`;

/** The folder of a member's kept music, below the app's documents. */
export const musicFolder = (member: number) => `music-offline-v1/${member}`;

/** Removes all that the phone keeps of a member. What can't be removed holds up nothing else. */
export async function forgetMember(member: number): Promise<void> {
  const others = (stored: unknown) =>
    isRecord(stored)
      ? Object.fromEntries(
          Object.entries(stored).filter(([name]) => !name.startsWith(memberEntry(member, ''))),
        )
      : undefined;
  await Promise.allSettled([
    files.remove(`${files.documents}/${musicFolder(member)}`),
    ...Object.values(memberKeys).map(keyOf => removeStored(keyOf(member))),
    // They may have searched before they signed in.
    removeStored(memberKeys.searchHistory(0)),
    ...SHARED.map(key => changeStored(key, others)),
  ]);
}
