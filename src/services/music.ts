import type { PagedList, PagingQuery } from '@/store/held';
import { get, post, postWhole } from '@/utils/service';
import type { AlbumContent, MusicAlbum } from './album';

/** Times are seconds since the epoch, on the server's clock. */
export interface MusicRights {
  server_time: number;
  /** After this no capability counts, whatever its own end. */
  lease_expires_at: number;
  capabilities: Record<string, { allowed: boolean; expires_at: number } | undefined>;
}

/** Leave to download one version of a track's file. */
export interface OfflineGrant {
  url: string;
  /** 64 lowercase hex digits. */
  version: string;
  size: number;
  expires_at: number;
}

export interface SignedStream {
  url: string;
  version: string;
  expires_at: number;
}

/** How a member may have a track now. */
export interface MusicResource {
  can_play: boolean;
  playback?: SignedStream;
  playback_reason?: string;
  playback_message?: string;
  can_offline: boolean;
  offline?: OfflineGrant;
  offline_message?: string;
}

export interface MusicExportGrant {
  url: string;
  expires_at: number;
  filename?: string;
  size?: number;
}

/** A member's own note on a track. Fields that the server adds go back to it with the next save. */
export interface MusicNote {
  track_id: number;
  text: string;
  revision: number;
}

export interface MusicPlaylist {
  /** 0 for one that isn't saved yet. */
  id: number;
  title: string;
  revision: number;
  track_ids: number[];
}

interface Liked<Content> {
  relation?: Content | null;
}

interface ById {
  id: number;
}

export const musicEndpoints = {
  entitlements: get<object, MusicRights>('/server/music/entitlements'),
  playlists: get<object, { list: MusicPlaylist[] }>('/server/music/playlists'),
  playlistInfo: get<ById, MusicPlaylist>('/server/music/playlistInfo'),
  savePlaylist: postWhole<MusicPlaylist, MusicPlaylist>('/server/music/savePlaylist'),
  deletePlaylist: post<ById>('/server/music/deletePlaylist'),
  sharePlaylist: post<ById, { code: string; title: string }>('/server/music/sharePlaylist'),
  revokePlaylistShare: post<ById>('/server/music/revokePlaylistShare'),
  importPlaylist: post<{ code: string }, MusicPlaylist>('/server/music/importPlaylist'),
  resource: get<{ track_id: number | string }, MusicResource>('/server/music/resource'),
  export: post<{ track_id: number | string }, MusicExportGrant>('/server/music/export'),
  notes: get<{ track_ids: string[] }, { list: MusicNote[] }>('/server/music/notes'),
  saveNote: postWhole<MusicNote, MusicNote>('/server/music/saveNote'),
  likedTracks: get<PagingQuery, PagedList<Liked<AlbumContent>>>('/server/microblog/myFavor'),
  likedAlbums: get<PagingQuery, PagedList<Liked<MusicAlbum>>>('/server/microblog/myFavor'),
};
