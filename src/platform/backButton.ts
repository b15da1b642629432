/*
 * Joins a callback to the hardware back button and returns its remover.
 */
import { BackHandler } from 'react-native';
import type { OnBackButton } from './backButton.types';

export const onBackButton: OnBackButton = back => {
  const listener = BackHandler.addEventListener('hardwareBackPress', back);
  return () => listener.remove();
};
