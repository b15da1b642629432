export interface BundleUpdate {
  /** Whether the new bundle is to run at once. */
  mustApplyNow: boolean;
  /** Downloads and checks it; false when that failed. */
  apply(): Promise<boolean>;
}

/** New bundles of the app's own scripts, signed by the studio. */
export interface BundleUpdates {
  /** Tells the bundle that crashed at this start, if the app went back to the one before; "" when unnamed. */
  recoveredFrom(): Promise<string | undefined>;
  /** A bundle for the installed version of the app, if there is a new one. */
  check(): Promise<BundleUpdate | undefined>;
  /** Restarts the scripts on the newest bundle. */
  reload(): Promise<void>;
}
