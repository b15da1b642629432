/*
 * Lists the tracks of albums, each with its likes, its media address and whether the visitor may
 * play it. Setup registers how a track is found for its notes and seeds sample likes. A request
 * then filters all tracks, cuts out one page and turns only that page into rows.
 */
import { albums } from '../data/albums.ts';
import { linkedNotes, RELATION } from '../data/community/linkedNotes.ts';
import { streams } from '../data/music/streams.ts';
import { type Track, tracks } from '../data/music/tracks.ts';
import { type Area, type Call, idList, paged, SAMPLE_MEMBER, SAMPLE_TEACHER, text } from '../studio.ts';

const albumContent: Area = studio => {
  const music = studio.use(tracks);
  const notes = studio.use(linkedNotes);
  notes.provide(RELATION.track, id => music.find(id));

  for (const [place, track] of music.all().entries()) {
    const { liked } = notes.note(RELATION.track, track.id);
    liked.set(SAMPLE_TEACHER.id, place);
    // Likes every third track by place (0, 3, 6), within albums whose id is below 4.
    if (track.album_id < 4 && place % 3 === 0) liked.set(SAMPLE_MEMBER.id, place);
  }
  for (const { id } of studio.use(albums)) {
    const { liked } = notes.note(RELATION.album, id);
    liked.set(SAMPLE_TEACHER.id, id);
  }

  function row(call: Call, track: Track) {
    // Takes `recording` and `streamOnly` out by name, so that the spread of `shown` can't carry
    // them into the answer.
    const { recording: _recording, seconds, version, unfinished, streamOnly: _streamOnly, ...shown } = track;
    const member = call.visitor();
    const [playback_reason, playback_message] = studio.use(streams).refusal(track, member);
    const { url, expires_at } = studio.use(streams).address(call, track, member);
    return {
      ...notes.withNote(RELATION.track, shown, member),
      media: unfinished ? null : { url, music_version: version, file_second: seconds },
      can_play: !playback_message,
      playback_reason,
      playback_message,
      playback_expires_at: expires_at,
    };
  }

  return {
    'GET /server/albumContent/list': call => {
      const { album_id, sort_type } = call.data;
      const ids = idList(call.data.ids);
      const word = text(call.data.title).trim().toLowerCase();
      const found = music
        .all()
        .filter(
          one =>
            (!Number(album_id ?? 0) || one.album_id === Number(album_id)) &&
            (ids.length === 0 || ids.includes(one.id)) &&
            `${one.title} ${one.singer}`.toLowerCase().includes(word),
        );
      // `filter` made a new array, so reversing it leaves the store's order alone. It has to come
      // before paging, or only the page would turn round.
      if (Number(sort_type) === 1) found.reverse();
      const page = paged(found, call.data);
      return { ...page, list: page.list.map(one => row(call, one)) };
    },
  };
};

export default albumContent;
