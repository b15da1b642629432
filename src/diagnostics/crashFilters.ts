const SECRETS = /^(authorization|cookies?|access[-_]token)$/i;
const QUERIES = /^(http\.query|url\.query|query_string)$/;

/** Cuts the query from every address in a text: it carries members' data and secrets. */
export const withoutQueries = (text: string) =>
  text.replace(/[^\s"<>]+/g, word => {
    const path = word.indexOf('/');
    const query = path < 0 ? -1 : word.indexOf('?', path);
    return query < 0 ? word : word.slice(0, query);
  });

function clean(record: object): void {
  for (const [key, value] of Object.entries(record)) {
    if (QUERIES.test(key)) Reflect.deleteProperty(record, key);
    else if (SECRETS.test(key)) Reflect.set(record, key, '[Filtered]');
    else if (typeof value === 'string') Reflect.set(record, key, withoutQueries(value));
    // The client's own bookkeeping points back at itself and is never sent.
    else if (typeof value === 'object' && value && key !== 'sdkProcessingMetadata') clean(value);
  }
}

/** Frees an event or a transaction of the member, of secrets and of queries before it leaves the phone. */
export function filterReport<Report extends { user?: unknown }>(report: Report): Report {
  delete report.user;
  clean(report);
  return report;
}

/** The same for a breadcrumb as it is added: the native side keeps a copy that no later filter sees. */
export function filterBreadcrumb<Breadcrumb extends { category?: string; data?: Record<string, unknown> }>(
  breadcrumb: Breadcrumb,
): Breadcrumb | null {
  // A touch is told with the text of what was touched: names, numbers, the digits of a password.
  if (/^(touch$|ui\.)/.test(breadcrumb.category ?? '')) return null;
  // What was printed, as live values; the message holds it as text.
  delete breadcrumb.data?.arguments;
  clean(breadcrumb);
  return breadcrumb;
}
