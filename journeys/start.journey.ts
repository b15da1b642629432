import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import { withApp } from './app.ts';

const table = readFileSync('src/navigation/routeTable.ts', 'utf8');
const routes = [...table.matchAll(/^ {2}'?([\w/]+)'?: lazyScreen/gm)].map(([, name = '']) => name);

test('every screen opens by its name and goes back', () =>
  withApp(async ({ page, picture }) => {
    await page.getByText('home').first().waitFor();
    await picture('start');
    assert.equal(routes.length, 130);
    for (const name of routes) {
      const seen = await page.evaluate(async wanted => {
        const navigation = globalThis.appNavigation as unknown as {
          navigate(name: string): void;
          goBack(): void;
          getCurrentRoute(): { name: string };
        };
        navigation.navigate(wanted);
        await new Promise(done => setTimeout(done, 30));
        const opened = navigation.getCurrentRoute().name;
        navigation.goBack();
        await new Promise(done => setTimeout(done, 10));
        return [opened, navigation.getCurrentRoute().name];
      }, name);
      assert.deepEqual(seen, [name, 'Home']);
    }
  }));
