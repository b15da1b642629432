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
