import type { EffectOps } from '@/store/types';

/** Call it before a request: the answer tells, once the reply is there, whether that member is still signed in. */
export function sameMember(select: EffectOps['select']): () => boolean {
  const asked = select(state => state.user.userToken);
  return () => select(state => state.user.userToken) === asked;
}
