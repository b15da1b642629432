import type { Id } from './records';

/** The server's ids are numbers or texts, those of a route always texts. */
export const sameId = (a: Id | undefined, b: Id | undefined): boolean => String(a ?? '') === String(b ?? '');
