/** Null while it is not known yet. */
export interface NetworkState {
  connected: boolean | null;
  internetReachable: boolean | null;
  /** "cellular", or another kind of connection. */
  type: string;
}

export interface Reachability {
  /** Tells the present state soon, then each change; returns the remover. */
  subscribe(listener: (state: NetworkState) => void): () => void;
  fetch(): Promise<NetworkState>;
}
