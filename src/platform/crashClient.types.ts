/** What the app uses of the crash-report client. */
export type CrashClient = typeof import('./crashClientParts');

/** Loads the client and hands it over; nothing when it could not be loaded. */
export type LoadCrashClient = (ready: (client: CrashClient | undefined) => void) => void;
