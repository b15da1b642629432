/** The whole address of a stored picture, which may lack its scheme; empty where there is none. */
export function webAddress(stored: unknown): string {
  const text = typeof stored === 'string' ? stored.trim() : '';
  if (!text || /^https?:\/\//i.test(text)) return text;
  return `https://${text.replace(/^(about:)?\/\//, '')}`;
}

/** A link as a web view can take it; none without a host, for which an iPhone would look among its files and end the app. */
export function pageAddress(link: unknown): string | undefined {
  const text = String(link).trim();
  return /^https?:\/\/([^\s/?#@]+@)?[^\s/?#@:]+(:\d+)?([/?#]|$)/i.test(text) ? text : undefined;
}
