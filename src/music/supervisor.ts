/** Looks after the playing track for one member until it is ended. */
export function supervise(_member: number): () => void {
  return () => undefined;
}
