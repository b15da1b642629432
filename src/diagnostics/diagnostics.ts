export function reportStoreError(error: unknown): void {
  console.error(error);
}
