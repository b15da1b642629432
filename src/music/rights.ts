import { reachability } from '@/platform/reachability';
import type { MusicRights } from '@/services/music';
import { NO_REPLY } from '@/utils/apiResponse';
import { readStored } from '@/utils/changeStored';
import { memberKeys } from '@/utils/memberStorage';
import { storage } from '@/utils/storage';
import { deviceSeconds } from './clock';
import { MusicRequestError, musicService } from './musicService';
import { mt } from './shared/texts';

type Benefit =
  'full_play' | 'speed' | 'favorite' | 'note' | 'offline' | 'playlist' | 'playlist_share' | 'original_export';

/** What a membership opens in the music. */
export type MusicCapability = `music.${Benefit}`;

export interface MusicRightsEntry {
  userId: number;
  /** The device's clock when the rights came, in seconds. */
  savedAt: number;
  rights: MusicRights;
}

/** Seconds for which an answer is taken as fresh, and by which a clock may go back. */
const FRESH = 60;

const held = new Map<number, MusicRightsEntry>();
const pending = new Map<number, Promise<MusicRightsEntry | undefined>>();

const isEntryOf = (userId: number, value: unknown): value is MusicRightsEntry => {
  const { userId: owner, rights } = (value ?? {}) as Partial<MusicRightsEntry>;
  return owner === userId && Boolean(rights?.capabilities);
};

async function readRights(userId: number): Promise<MusicRightsEntry | undefined> {
  const last = held.get(userId);
  try {
    const { connected } = await reachability.fetch();
    if (connected !== false) {
      const rights = await musicService.entitlements();
      const entry = { userId, savedAt: deviceSeconds(), rights };
      held.set(userId, entry);
      // The answer counts though a full phone can't keep it.
      if (userId > 0) await storage.set(memberKeys.musicRights(userId), entry).catch(() => undefined);
      return entry;
    }
  } catch (error) {
    if (error instanceof MusicRequestError && (error.code === 401 || error.code === 403)) {
      held.delete(userId);
      if (userId > 0) await storage.remove(memberKeys.musicRights(userId)).catch(() => undefined);
      return undefined;
    }
  }
  if (last || userId <= 0) return last;
  const stored = await readStored(memberKeys.musicRights(userId)).catch(() => null);
  if (!isEntryOf(userId, stored)) return undefined;
  held.set(userId, stored);
  return stored;
}

/** What the member may do with the music, as the server last said. Reads at the same time share one request. */
export async function refreshMusicRights(
  userId: number,
  force = false,
): Promise<MusicRightsEntry | undefined> {
  const last = held.get(userId);
  const age = last ? deviceSeconds() - last.savedAt : -1;
  if (!force && age >= 0 && age < FRESH) return last;
  const running = pending.get(userId);
  if (running) return running;
  const read = readRights(userId).finally(() => pending.delete(userId));
  pending.set(userId, read);
  return read;
}

/** Judged by the server's clock: that of its answer, moved on by the seconds that have passed here. */
export function allowsMusic(
  entry: MusicRightsEntry | undefined,
  userId: number,
  key: MusicCapability,
  now: number,
): boolean {
  if (entry?.userId !== userId || now < entry.savedAt - FRESH) return false;
  const { server_time, lease_expires_at, capabilities } = entry.rights;
  const serverNow = server_time + Math.max(0, now - entry.savedAt);
  const { allowed, expires_at = Number.NaN } = capabilities[key] ?? {};
  return (
    allowed === true && Number.isFinite(expires_at) && serverNow < expires_at && serverNow < lease_expires_at
  );
}

export async function requireMusicRight(userId: number, key: MusicCapability): Promise<void> {
  const entry = await refreshMusicRights(userId, true);
  const now = deviceSeconds();
  if (allowsMusic(entry, userId, key, now)) return;
  // What the studio said days ago is no refusal.
  if (entry && now - entry.savedAt > FRESH) throw new MusicRequestError(mt('rightsUnread'), NO_REPLY);
  throw new Error(mt('membershipRequired'));
}
