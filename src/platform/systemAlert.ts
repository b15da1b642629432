/*
 * Translates the title, the message and each button's text before opening the native alert; a
 * button's style and handler pass through unchanged.
 */
import { Alert } from 'react-native';
import { tx } from '@/i18n/tx';
import type { SystemAlert } from './systemAlert.types';

export const systemAlert: SystemAlert = (title, message, buttons) =>
  Alert.alert(
    tx(title),
    message && tx(message),
    buttons?.map(button => ({ ...button, text: tx(button.text) })),
  );
