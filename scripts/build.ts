import { exportApp } from './expo.ts';

for (const platform of process.argv.length > 2 ? process.argv.slice(2) : ['android', 'ios', 'web']) {
  console.log(`\n${platform}`);
  await exportApp(platform, `dist/${platform}`);
}
