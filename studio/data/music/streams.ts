/*
 * Hands out signed, short-lived addresses for tracks and answers them with the sound. `address`
 * signs the track, the member and the end time; `send` signs the same three values from the query
 * again and compares. `copy` builds on `address` and adds how long a copy may be kept on the
 * phone.
 */
import { createHash } from 'node:crypto';
import { drawSound, soundSize } from '../../sounds.ts';
import { type Call, Envelope, type Member, SentFile, type Studio, text } from '../../studio.ts';
import { DAY, now } from '../clock.ts';
import { musicRights } from './rights.ts';
import { type Track, tracks } from './tracks.ts';

const ADDRESS_SECONDS = 600;
const COPY_DAYS = 30;

/**
 * Tracks with the same recording share one buffer, so each recording is drawn once while the
 * process runs.
 */
const recorded = new Map<number, Buffer>();

function sound({ recording, seconds }: Track): Buffer {
  const file = recorded.get(recording) ?? drawSound(recording, seconds);
  recorded.set(recording, file);
  return file;
}

/** The sound of the tracks, under addresses that hold for ten minutes and for one member. */
export const streams = (studio: Studio) => {
  const rights = studio.use(musicRights);
  const secret = crypto.randomUUID();
  // The parts are joined as strings, so the number 10001 when signing and the text "10001" from
  // the query give the same token. Their order must match in `address` and `send`.
  const sign = (...parts: unknown[]) =>
    createHash('sha256')
      .update([secret, ...parts].join())
      .digest('hex');

  function refusal(track: Track | undefined, member: Member | undefined): [reason: string, message: string] {
    if (!track) return ['withdrawn', '曲目已下架'];
    if (track.unfinished) return ['unfinished', '音频正在制作中，敬请期待'];
    if (!rights.playsAlbum(member, track.album_id)) return ['membership', '开通会员或购买专辑后可播放'];
    return ['', ''];
  }

  function address({ origin }: Call, track: Track, member: Member | undefined, kind = 'sound') {
    const expires_at = now() + ADDRESS_SECONDS;
    const by = member?.id ?? 0;
    const token = sign(track.id, by, expires_at);
    const url = `${origin}/v3/server/music/${kind}.wav?track=${track.id}&by=${by}&until=${expires_at}&token=${token}`;
    return { url, expires_at };
  }

  const fileName = ({ title }: Track) => `${title}.wav`;

  return {
    address,
    refusal,
    size: (track: Track) => soundSize(track.seconds),
    /** Whether a member may keep a track on the phone, and the address to do so. */
    copy(call: Call, track: Track, member: Member | undefined) {
      // The earlier end wins: a card with 10 days left gives 10 days, one with a year gives 30.
      // Without the right `until` is 0, so `end` is 0 and the message below refuses.
      const end = Math.min(rights.until(member, 'music.offline'), now() + COPY_DAYS * DAY);
      const offline_message = track.streamOnly
        ? '该曲目仅支持在线播放'
        : end
          ? ''
          : '当前功能需要相应会员权益';
      if (offline_message) return { can_offline: false, offline_message };
      const { url } = address(call, track, member, 'copy');
      const grant = { url, version: track.version, size: soundSize(track.seconds), expires_at: end };
      return { can_offline: true, offline: grant };
    },
    fileName,
    /** `asFile` for what leaves the app. */
    send({ data }: Call, asFile = false) {
      const member = studio.members.find(one => one.id === Number(data.by));
      const track = studio.use(tracks).find(data.track);
      const valid = data.token === sign(text(data.track), text(data.by), text(data.until));
      // The refusal is worked out again here, so an address still within its ten minutes stops
      // working once the track is withdrawn or the membership ends.
      const msg = valid && Number(data.until) > now() ? refusal(track, member)[1] : '播放地址已失效';
      if (msg || !track) return new Envelope({ code: 403, msg, result: null }, 403);
      return new Envelope(new SentFile(sound(track), 'audio/wav', asFile ? fileName(track) : undefined));
    },
  };
};
