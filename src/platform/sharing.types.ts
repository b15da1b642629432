/** Hands a file of the device to another app through the system's share sheet. Ends when the sheet closes. */
export type ShareFile = (file: string, mimeType: string) => Promise<void>;

/** Hands a link to another app; false when the member has closed the sheet. */
export type ShareLink = (link: { title: string; url: string }) => Promise<boolean>;
