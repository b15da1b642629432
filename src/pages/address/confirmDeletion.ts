/*
 * Shows a system alert in which the destructive button alone carries onConfirm; cancelling has no
 * handler.
 */
import { systemAlert } from '@/platform/systemAlert';

export const confirmDeletion = (onConfirm: () => void) =>
  systemAlert('您确认删除吗？一旦删除不可恢复', undefined, [
    { text: '取消', style: 'cancel' },
    { text: '确认', style: 'destructive', onPress: onConfirm },
  ]);
