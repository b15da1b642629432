import type { OnBackButton } from './backButton.types';

/** The last one lies over the others. */
const open: (() => boolean)[] = [];

const press = (event: KeyboardEvent) => event.key === 'Escape' && open.findLast(back => back());

export const onBackButton: OnBackButton = back => {
  const own = () => back();
  // Text fields keep their keys to themselves on the way up.
  if (open.length === 0) window.addEventListener('keydown', press, true);
  open.push(own);
  return () => {
    open.splice(open.indexOf(own), 1);
    if (open.length === 0) window.removeEventListener('keydown', press, true);
  };
};
