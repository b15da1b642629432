// How much a paged list of 2,000 rows draws while a member scrolls to its end.
// usage: node scripts/harness.ts longList && node journeys/bench/longList.ts
import { withApp } from '../app.ts';

await withApp(
  async ({ page }) => {
    await page.getByRole('link', { name: 'longList', exact: true }).click();
    await page.getByText('第 1 行').waitFor();
    const result = await page.evaluate(async () => {
      const { drawnRows } = globalThis as unknown as { drawnRows: Record<number, number> };
      let view = document.querySelector('[data-testid=row]')?.parentElement;
      // Climbs from a row to the nearest ancestor that scrolls. If there is none, view ends as
      // null and the loop below is skipped.
      while (view && getComputedStyle(view).overflowY !== 'auto') view = view.parentElement;
      const frame = () => new Promise(requestAnimationFrame);
      let mostMounted = 0;
      let slowest = 0;
      const start = performance.now();
      // Stops once row 2000 has been drawn, or after two minutes, so a list that stops loading
      // cannot hang the run.
      while (view && !drawnRows[2000] && performance.now() - start < 120_000) {
        const before = performance.now();
        view.scrollTop += 300;
        await frame();
        slowest = Math.max(slowest, performance.now() - before);
        mostMounted = Math.max(mostMounted, document.querySelectorAll('[data-testid=row]').length);
      }
      // A row drawn three times adds one to the rows drawn and three to the draws in all, so the
      // gap between the two is repeated work.
      const draws = Object.values(drawnRows);
      return {
        seconds: Math.round((performance.now() - start) / 100) / 10,
        'slowest frame, ms': Math.round(slowest),
        'rows drawn': draws.length,
        'draws in all': draws.reduce((sum, count) => sum + count, 0),
        'most rows mounted at once': mostMounted,
      };
    });
    console.table(result);
  },
  { build: 'dist/harness' },
);
