/** Of a view that is drawn but can't be used now: nobody hears it, and neither keyboard nor finger gets there. */
export const outOfReach = (hidden: boolean) => ({ 'aria-hidden': hidden, inert: hidden });
