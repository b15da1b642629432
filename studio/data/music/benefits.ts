export const CAPABILITIES = [
  'music.full_play',
  'music.speed',
  'music.favorite',
  'music.note',
  'music.offline',
  'music.playlist',
  'music.playlist_share',
  'music.original_export',
] as const;

export type Capability = (typeof CAPABILITIES)[number];

/** How much a card allows of something; 0 is without a limit. */
interface Allowance {
  limit: number;
  tracks_per_list?: number;
}

/** What a membership card opens of the music. */
export interface MusicBenefits {
  /** Every album, only the free ones, or the free ones and those of `album_ids`. */
  scope: 'all' | 'free' | 'albums';
  album_ids: number[];
  capabilities: Partial<Record<Capability, Allowance>>;
}

const allow = (keys: readonly Capability[], more: MusicBenefits['capabilities'] = {}) => ({
  ...Object.fromEntries(keys.map(key => [key, { limit: 0 }])),
  ...more,
});

export const everything: MusicBenefits = { scope: 'all', album_ids: [], capabilities: allow(CAPABILITIES) };

export const yearly: MusicBenefits = {
  ...everything,
  capabilities: allow(CAPABILITIES, {
    'music.offline': { limit: 200 },
    'music.playlist': { limit: 20, tracks_per_list: 200 },
  }),
};

export const barreOnly: MusicBenefits = {
  scope: 'albums',
  album_ids: [2],
  capabilities: allow(['music.full_play', 'music.speed', 'music.favorite']),
};
