declare module '*.png' {
  const source: number;
  export default source;
}

declare module '*.svg' {
  const source: number;
  export default source;
}

declare module 'react-dom/client' {
  export function createRoot(container: Element): { render(element: import('react').ReactNode): void };
}

declare module 'react-test-renderer' {
  export type Drawn = string | null | { type: string; children: Drawn[] | null };
  export function create(element: import('react').ReactElement): { toJSON(): Drawn; unmount(): void };
}
