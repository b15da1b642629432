/** Null while it is not known yet. */
export interface NetworkState {
  connected: boolean | null;
  internetReachable: boolean | null;
  /** "cellular", or another kind of connection. */
  type: string;
  /** On Wi-Fi or a cable, and nobody pays for what is loaded. */
  unmetered: boolean;
}

export interface Reachability {
  /** Tells the present state soon, then each change; returns the remover. */
  subscribe(listener: (state: NetworkState) => void): () => void;
  fetch(): Promise<NetworkState>;
}
