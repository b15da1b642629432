import { baseTheme, type Theme } from './baseTheme';
import { forEach } from './forEach';

type Fields = Record<string, unknown>;

export const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const copy = (value: unknown) => merge(undefined, value);

/** A fresh copy of both: records are merged at every depth, lists joined, else the second value wins. */
function merge(first: unknown, second: unknown): unknown {
  if (Array.isArray(second)) return [...(Array.isArray(first) ? first : []), ...second].map(copy);
  if (!isFields(second)) return second;
  const merged: Fields = {};
  for (const side of [first, second]) {
    if (isFields(side)) {
      forEach(side, (key, value) => {
        merged[key] = merge(merged[key], value);
      });
    }
  }
  return merged;
}

/** The look of every component: a field for each, holding its variants. Components read it when they draw. */
class ComponentThemes {
  [component: string]: unknown;
  Button: unknown = {};

  /** Lays the theme over the base theme; an earlier theme's changes to the same components are gone. */
  loadTheme(theme: Theme): void {
    forEach({ ...baseTheme, ...theme }, component => {
      this[component] = merge(baseTheme[component], theme[component] ?? {});
    });
  }

  getComponentTheme(component: string): Fields {
    const known = this[component];
    if (isFields(known)) return known;
    const empty: Fields = {};
    this[component] = empty;
    return empty;
  }
}

export const ThemeManager = new ComponentThemes();
ThemeManager.loadTheme({});
