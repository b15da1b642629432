import type { OnBackButton } from './backButton.types';

export const onBackButton: OnBackButton = back => {
  // Text fields keep their keys to themselves on the way up.
  const press = (event: KeyboardEvent) => event.key === 'Escape' && back();
  window.addEventListener('keydown', press, true);
  return () => window.removeEventListener('keydown', press, true);
};
