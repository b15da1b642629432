import type { OnBackButton } from './backButton.types';

export const onBackButton: OnBackButton = back => {
  const press = (event: KeyboardEvent) => event.key === 'Escape' && back();
  window.addEventListener('keydown', press);
  return () => window.removeEventListener('keydown', press);
};
