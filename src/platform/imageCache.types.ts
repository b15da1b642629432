/** The decoded pictures that the image loader keeps in memory. */
export interface ImageCache {
  clearMemory(): Promise<unknown>;
  /** Tells when the system runs short of memory; returns the remover. */
  onMemoryWarning(listener: () => void): () => void;
}
