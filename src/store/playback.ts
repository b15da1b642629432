/** Signing out stops the music, which lives on a floor above: the music's own module puts its reset here. */
export const playback = { reset: async (): Promise<void> => undefined };
