/** The pictures that the image loader keeps, decoded in memory and as files. */
export interface ImageCache {
  clearMemory(): Promise<unknown>;
  /** Both; rejects when the files could not be removed. */
  clear(): Promise<void>;
  /** Tells when the system runs short of memory; returns the remover. */
  onMemoryWarning(listener: () => void): () => void;
}
