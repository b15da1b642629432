/*
 * Asks in a system alert and runs onConfirm from the second button; cancelling runs nothing.
 */
import { systemAlert } from '@/platform/systemAlert';

export const askFirst = (question: string, onConfirm: () => void) =>
  systemAlert(question, undefined, [
    { text: '取消', style: 'cancel' },
    { text: '确定', onPress: onConfirm },
  ]);
