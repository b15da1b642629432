/*
 * Serves music: playing and exporting tracks, the member's rights, notes on tracks, and playlists
 * with sharing. Whether a track may be played is settled by the refusal check of the streams
 * store, which both the resource and the export handler consult before giving out an address.
 * Playlist handlers fetch or change a list through the store and send its view. The share page is
 * the exception in form, returning a drawn HTML page instead of data.
 */
import { musicNotes } from '../data/music/notes.ts';
import { playlists } from '../data/music/playlists.ts';
import { musicRights } from '../data/music/rights.ts';
import { streams } from '../data/music/streams.ts';
import { tracks } from '../data/music/tracks.ts';
import { drawPage } from '../media.ts';
import { type Area, type Call, Envelope, idList, Refusal, SentFile } from '../studio.ts';

const music: Area = studio => {
  const rights = studio.use(musicRights);
  const lists = studio.use(playlists);
  const notes = studio.use(musicNotes);
  const sounds = studio.use(streams);

  // Works without a signed-in member, as the refusal check is given whatever visitor yields. A
  // track that cannot be played is answered as data with can_play false, not thrown as a refusal.
  const resource = (call: Call) => {
    const member = call.visitor();
    const track = studio.use(tracks).find(call.data.track_id);
    // The check returns a reason and a message; a message means the track may not be played.
    const [playback_reason, playback_message] = sounds.refusal(track, member);
    if (playback_message || !track) {
      // Whatever stops playback also stops offline use, so both carry the same message.
      const offline_message = playback_message;
      return { can_play: false, playback_reason, playback_message, can_offline: false, offline_message };
    }
    // The track's version travels with the address as part of the playback record.
    const playback = { ...sounds.address(call, track, member), version: track.version };
    // Details of the offline copy come from the streams store and are spread last.
    return { can_play: true, playback, ...sounds.copy(call, track, member) };
  };

  return {
    'GET /server/music/entitlements': ({ member }) => rights.record(member()),
    'GET /server/music/resource': resource,
    'GET /server/music/sound.wav': call => sounds.send(call),
    'GET /server/music/copy.wav': call => sounds.send(call),
    'GET /server/music/original.wav': call => sounds.send(call, true),
    'POST /server/music/export': call => {
      const member = call.member();
      // The export right is demanded before the track is looked up, so a member without it is
      // stopped first. Being allowed to export is not enough: the ordinary playback check follows.
      rights.demand(member, 'music.original_export');
      const track = studio.use(tracks).find(call.data.track_id);
      const [, message] = sounds.refusal(track, member);
      // Unlike the resource endpoint, export throws here, so no address, file name or size is
      // worked out for a refused track.
      if (message || !track) throw new Refusal(403, message);
      return {
        ...sounds.address(call, track, member, 'original'),
        filename: sounds.fileName(track),
        size: sounds.size(track),
      };
    },

    'GET /server/music/notes': ({ data, member }) => ({ list: notes.of(member(), idList(data.track_ids)) }),
    'POST /server/music/saveNote': ({ data, member }) => notes.save(member(), data),

    'GET /server/music/playlists': ({ member }) => ({ list: lists.of(member()).map(lists.view) }),
    'GET /server/music/playlistInfo': ({ data, member }) => lists.view(lists.find(member(), data.id)),
    'POST /server/music/savePlaylist': ({ data, member }) => lists.view(lists.save(member(), data)),
    'POST /server/music/deletePlaylist': ({ data, member }) => lists.remove(member(), data.id),
    'POST /server/music/sharePlaylist': ({ data, member }) => lists.share(member(), data.id),
    'POST /server/music/revokePlaylistShare': ({ data, member }) => {
      // The list is looked up with the calling member, and only its code changes; its other
      // contents stay.
      lists.find(member(), data.id).code = '';
    },
    'POST /server/music/importPlaylist': ({ data, member }) => lists.view(lists.take(member(), data.code)),
    'GET /server/music/sharePage': ({ data }) =>
      new Envelope(
        new SentFile(Buffer.from(drawPage(lists.shared(data.code).title)), 'text/html; charset=utf-8'),
      ),
  };
};

export default music;
