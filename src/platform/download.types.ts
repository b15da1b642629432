/** Fetches a file into the device's cache and answers where it lies. Rejects unless the server gave it. */
export type Download = (url: string, name: string) => Promise<string>;
