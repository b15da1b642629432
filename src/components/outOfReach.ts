/**
 * Of a view that is drawn but can't be used now: nobody hears it, and in a browser neither keyboard nor finger gets
 * there. Phones don't know `inert`: where a finger could reach the view, its style says `pointerEvents`.
 */
export const outOfReach = (hidden: boolean) => ({
  'aria-hidden': hidden,
  inert: hidden,
  // Phones leave a plain view out, and would take down and put up again all within it whenever this changes.
  collapsable: false,
});
