/** The music lives on a floor above: its own module puts here what ends it at a sign-out, and what a video pauses. */
export const playback = {
  reset: async (): Promise<void> => undefined,
  pause: (): void => undefined,
};
