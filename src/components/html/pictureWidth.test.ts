/*
 * A width in the style goes before the attribute: 25% of 300 gives 75, not 900. max-width doesn't
 * count.
 */
import { pictureWidth } from './pictureWidth';

test.each([
  [{ width: '100%' }, 300],
  [{ width: '50%' }, 150],
  [{ width: '24' }, 24],
  [{ style: 'height: auto; width: 25%', width: '900' }, 75],
  [{ style: 'max-width: 100%' }, undefined],
  [{ width: 'auto' }, undefined],
])('%j in a column of 300', (attributes, expected) => expect(pictureWidth(attributes, 300)).toBe(expected));
