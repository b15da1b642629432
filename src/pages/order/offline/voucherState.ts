/**
 * State 1 alone counts as used; any other number reads as open.
 */
export const isUsed = (state: number) => state === 1;
export const stateText = (state: number) => (isUsed(state) ? '已核销' : '待使用');
