/** Sets the audio player up, once. */
export async function ensureTrackPlayerReady(): Promise<void> {}
