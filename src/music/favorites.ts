import { useCallback, useSyncExternalStore } from 'react';
import { Listeners } from '@/utils/listeners';
import type { FavoriteKind } from './musicService';

type Likes = Readonly<Record<string, boolean | undefined>>;

/** A member's likes by the id of the content. A state is never changed, only replaced. */
export interface MusicFavoriteState {
  tracks: Likes;
  albums: Likes;
  /** The whole list has come from the studio: what is missing here isn't liked. */
  loaded: boolean;
  /** Counts the likes given and taken. */
  revision: number;
}

const EMPTY: MusicFavoriteState = { tracks: {}, albums: {}, loaded: false, revision: 0 };

const allOf = (items: readonly { id?: number | string }[]): Likes =>
  Object.fromEntries(items.flatMap(({ id }) => (id ? [[String(id), true]] : [])));

/** Which tracks and albums members like, for every heart in the app. */
export class MusicFavorites {
  private readonly states = new Map<number, MusicFavoriteState>();
  private readonly listeners = new Listeners();
  private readonly pending = new Map<string, Promise<void>>();

  get(userId: number): MusicFavoriteState {
    return this.states.get(userId) ?? EMPTY;
  }

  readonly subscribe = this.listeners.subscribe;

  write(userId: number, state: MusicFavoriteState): void {
    this.states.set(userId, state);
    this.listeners.tell();
  }

  /** Takes the studio's lists in, unless a like has changed since they were asked for at `revision`. */
  hydrate(
    userId: number,
    revision: number,
    tracks: readonly { id?: number | string }[],
    albums: readonly { id?: number | string }[],
  ): boolean {
    const state = this.get(userId);
    if (state.revision !== revision) return false;
    this.write(userId, { ...state, tracks: allOf(tracks), albums: allOf(albums), loaded: true });
    return true;
  }

  /** Changes a like once `send` has told the studio; meanwhile another change of the same one joins it. */
  set(
    userId: number,
    kind: FavoriteKind,
    id: string,
    value: boolean,
    send: () => Promise<unknown>,
  ): Promise<void> {
    const key = `${userId}:${kind}:${id}`;
    const running = this.pending.get(key);
    if (running) return running;
    const change = async () => {
      try {
        await send();
        const state = this.get(userId);
        const likes = { ...state[kind], [id]: value };
        this.write(userId, { ...state, [kind]: likes, revision: state.revision + 1 });
      } finally {
        this.pending.delete(key);
      }
    };
    const changing = Promise.resolve().then(change);
    this.pending.set(key, changing);
    return changing;
  }
}

export const musicFavorites = new MusicFavorites();

export const useMusicFavorites = (userId: number): MusicFavoriteState =>
  useSyncExternalStore(
    musicFavorites.subscribe,
    useCallback(() => musicFavorites.get(userId), [userId]),
  );

/** What a heart shows; `otherwise` holds until the studio's lists have come. */
export const isLiked = (
  state: MusicFavoriteState,
  kind: FavoriteKind,
  id: number | string,
  otherwise: boolean,
): boolean => state[kind][String(id)] ?? (!state.loaded && otherwise);
