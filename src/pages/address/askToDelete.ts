/*
 * Asks before a deletion, passing the caller's removal along as the callback.
 */
import { askFirst } from '@/components/askFirst';

export const askToDelete = (remove: () => void) =>
  askFirst('您确认删除吗？一旦删除不可恢复', remove, { label: '确认', final: true });
