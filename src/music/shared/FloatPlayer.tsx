/** The mini player at the bottom of the tabs and community pages. It takes no room while no track is active. */
export function FloatPlayer() {
  return null;
}
