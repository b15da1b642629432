/** What a member pastes to others to share a playlist. */
export function playlistShareText(title: string, code: string, apiBase: string, english = false): string {
  const link = `${apiBase}/server/music/sharePage?code=${encodeURIComponent(code)}`;
  return english
    ? `Orvelle playlist share: ${title}\n\n${link}\n\nOpen Orvelle App → Music library → Playlists → Import share.`
    : `Orvelle歌单分享《${title}》\n\n${link}\n\n打开Orvelle App → 音乐列表 → 歌单 → 导入分享。`;
}

/** The share code in a pasted text: the whole text, its link or the code alone. */
export const parsePlaylistShare = (text: string): string | undefined =>
  /(?:^|[?&\s：:])(?:code=)?([0-9a-f]{32})(?=$|[&#\s])/i.exec(text.trim())?.[1]?.toLowerCase();

/** The list with an entry moved by a step; the same list where that would lead out of it. */
export function movePlaylistTrack<Track>(
  tracks: readonly Track[],
  index: number,
  step: number,
): readonly Track[] {
  const [moved, other] = [tracks[index], tracks[index + step]];
  if (moved === undefined || other === undefined) return tracks;
  const swapped = [...tracks];
  swapped[index] = other;
  swapped[index + step] = moved;
  return swapped;
}
