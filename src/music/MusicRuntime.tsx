/** Watches over the playing track; draws nothing. */
export function MusicRuntime() {
  return null;
}
