/** The member's photo album. */
export interface Album {
  /** Whether pictures may be added; asks the member where the system wants that. Rejects where it can't ask any more. */
  mayAdd(): Promise<boolean>;
  /** Adds a picture that lies on the device. Rejects when that is not allowed or fails. */
  save(picture: string): Promise<void>;
}
