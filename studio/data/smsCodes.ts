import { Refusal, type Studio, text } from '../studio.ts';

/** Text messages with codes. Nobody gets them: they are printed, and tests read them from the studio's switches. */
export const smsCodes = (studio: Studio) => ({
  send(phone: string, behavior: string) {
    const code = String(crypto.getRandomValues(new Uint16Array(1))[0] ?? 0)
      .padStart(4, '0')
      .slice(-4);
    studio.smsCodes.push({ phone, behavior, code });
    // A journey reads it from the studio.
    if (!process.env.NODE_TEST_CONTEXT) console.log(`SMS to ${phone}: 验证码 ${code} (${behavior})`);
  },
  /** A code counts once, for the phone and the purpose it was sent for. */
  use(phone: string, behavior: string, code: unknown) {
    const sent = studio.smsCodes.findLast(one => one.phone === phone && one.behavior === behavior);
    if (!sent || sent.used || sent.code !== text(code)) throw new Refusal(1, '验证码错误或已失效');
    sent.used = true;
  },
});
