// Writes the time zones that the app knows: ten years of their rules, of the hundred and more that the package has.
// usage, after an update of moment-timezone: node scripts/zones.ts
import { readFileSync, writeFileSync } from 'node:fs';

const build = readFileSync(
  'node_modules/moment-timezone/builds/moment-timezone-with-data-10-year-range.js',
  'utf8',
);
const [, data = ''] = /loadData\((\{.*?\n\t\})\);/s.exec(build) ?? [];
const { zones, links } = JSON.parse(data) as { zones: string[]; links: string[] };
writeFileSync(
  'src/pages/appointment/shared/time/zones.json',
  `${JSON.stringify({ zones, links }, null, 2)}\n`,
);
