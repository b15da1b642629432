import { AppState } from 'react-native';

export const appState = {
  isActive: () => AppState.currentState === 'active',
  /** Tells each change between the foreground (true) and the background; returns the remover. */
  subscribe(listener: (active: boolean) => void): () => void {
    const subscription = AppState.addEventListener('change', state => listener(state === 'active'));
    return () => subscription.remove();
  },
};
