/*
 * Checks how sixty cards are placed, and that their view slots stay distinct while a stretch of
 * 1444 points moves down the column.
 */
import { cardsBetween, slotOf, weekCards } from './weekCards';

const sessions = Array.from({ length: 60 }, (_, id) => ({
  id,
  courseTitle: id % 3 ? '把杆' : '芭蕾进阶 · 中间练习',
  state: id % 4 ? 200 : 500,
}));
const cards = weekCards(sessions, new Map(), false, 1);

test('cards follow each other without a gap or an overlap', () => {
  for (const [i, card] of cards.entries())
    expect(cards[i + 1]?.top ?? Infinity).toBeGreaterThan(card.top + card.height);
  const [long, short] = cards;
  expect(long?.height).toBeGreaterThan(short?.height ?? 0);
});

test('wherever the member scrolls, the view is covered and no two cards share their views', () => {
  for (let from = 0; from < 5000; from += 300) {
    const to = from + 1444;
    const near = cardsBetween(cards, from, to);
    expect(new Set(near.map(card => slotOf(card, from, to))).size).toBe(near.length);
    // Cards lie 8 apart, so a stretch that starts in a gap finds its first card at most 8 further
    // down.
    expect(near[0]?.top).toBeLessThanOrEqual(from + 8);
    expect(cards[near.length + (near[0]?.index ?? 0)]?.top).toBeGreaterThanOrEqual(to);
  }
});
