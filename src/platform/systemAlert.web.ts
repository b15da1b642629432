import { tx } from '@/i18n/tx';
import type { SystemAlert } from './systemAlert.types';

/** A browser's dialogs have fixed buttons: with a choice, its "OK" stands for the last button that does not cancel. */
export const systemAlert: SystemAlert = (title, message, buttons = []) => {
  const text = [title, message].flatMap(line => (line ? [tx(line)] : [])).join('\n\n');
  const accept = buttons.findLast(button => button.style !== 'cancel');
  const cancel = buttons.find(button => button !== accept);
  if (!cancel) window.alert(text);
  const accepted = !cancel || window.confirm(text);
  (accepted ? accept : cancel)?.onPress?.();
};
