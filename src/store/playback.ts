/** Music and videos put here what stops them: one that begins to sound pauses the other, a sign-out ends the music. */
export const playback = {
  reset: async (): Promise<void> => undefined,
  pause: (): void => undefined,
  pauseVideo: (): void => undefined,
};
