/*
 * Runs `judge` through streams and copies against each kind of answer, and compares only what is
 * to be done, not the grant or reason that comes with it.
 */
import type { MusicResource } from '@/services/music';
import type { MusicTrack } from './tracks';
import { judge } from './verdict';

/**
 * In seconds, like the expiries: an end of 900 is over, while 2000 and 3000 still hold.
 */
const NOW = 1000;
/**
 * Without `playbackExpires` an address counts as not over.
 */
const stream: MusicTrack = { id: 7, album_id: 1, title: '', artist: '', duration: 60, url: 'a.mp3' };
const copy: MusicTrack = { ...stream, offlineAccount: 12, offlineVersion: 'v1', offlineExpires: 2000 };
const playback = { url: 'b.mp3', version: 'v1', expires_at: 3000 };
const grant = { url: 'c.mp3', version: 'v1', size: 1, expires_at: 3000 };
const refused: MusicResource = { can_play: false, can_offline: false };
const streamed: MusicResource = { can_play: true, playback, can_offline: false };
const kept: MusicResource = { ...streamed, can_offline: true, offline: grant };

// The order of the checks decides the mixed cases. A copy that may be kept is kept even if
// `can_play` is false, because keeping is looked at first. A copy of v0 doesn't match the grant
// for v1, so it falls through to the stream although its own leave lasts until 2000.
test.each<[string, MusicTrack, MusicResource | undefined, string]>([
  ['a stream, nobody answers', { ...stream, playbackExpires: 900 }, undefined, 'on'],
  ['a stream that may go on', stream, streamed, 'stream'],
  ['a stream whose address still holds', stream, { can_play: true, can_offline: false }, 'on'],
  [
    'a stream without a further address',
    { ...stream, playbackExpires: 900 },
    { can_play: true, can_offline: false },
    'stop',
  ],
  ['a stream that was withdrawn', stream, refused, 'stop'],
  ['a copy, nobody answers', copy, undefined, 'on'],
  ['a copy whose leave has ended, nobody answers', { ...copy, offlineExpires: 900 }, undefined, 'stop'],
  ['a copy with a new leave', { ...copy, offlineExpires: 900 }, kept, 'keep'],
  ['a copy of an older recording', { ...copy, offlineVersion: 'v0' }, kept, 'stream'],
  ['a copy that may only be streamed', copy, streamed, 'stream'],
  ['a copy that may only be kept', copy, { ...kept, can_play: false }, 'keep'],
  ['a copy that was withdrawn', copy, refused, 'stop'],
])('%s', (_, track, answer, expected) => expect(judge(track, answer, NOW).do).toBe(expected));
