/** The whole address of a stored picture, which may lack its scheme; empty where there is none. */
export function webAddress(stored: unknown): string {
  const text = typeof stored === 'string' ? stored.trim() : '';
  if (!text || /^https?:\/\//i.test(text)) return text;
  return `https://${text.replace(/^(about:)?\/\//, '')}`;
}
