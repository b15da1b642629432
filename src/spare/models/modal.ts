/*
 * Finds the pop-up for the home page and reads single marketing modals. For sign10001, the rows
 * come from the service, the login and order counts from the store, and the answer goes to the
 * callback; the slice is not written.
 */
import { Dimensions } from 'react-native';
import { type MarketingModalRecord, MODAL_SIGN, type ModalRow, modalService } from '@/services/modal';
import type { PageLink } from '@/services/pageRecords';
import { type Held, resultOf } from '@/store/held';
import { createModel, createSlice, forEveryone, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { succeeded } from '@/utils/apiResponse';

const slice = forEveryone(
  createSlice('modal', {
    list: [] as ModalRow[],
    show: false,
    info: { result: { info: { visible: 0 } } } as Held<MarketingModalRecord, { info: { visible: number } }>,
    sign10001: null,
  }),
);

interface Popup {
  img: string;
  width: number;
  link: PageLink;
}

/**
 * The ratio is a percentage of the window's width: on a window 375 wide, 80 gives 300.
 */
const asPopup = ({ img, img_width_ratio, page_id }: ModalRow): Popup => ({
  img,
  width: (Dimensions.get('window').width * img_width_ratio) / 100,
  link: { action: 'page', param: { id: page_id } },
});

export const modal = createModel(slice, {
  ...plainEffects(modalService, 'info'),

  /** Finds the home page's pop-up: for visitors, and for members who have completed an order. */
  async sign10001(
    { payload, callback }: EffectAction<object | undefined, { visible: boolean; data: Popup | null }>,
    { put, select }: EffectOps,
  ): Promise<void> {
    const reply = await modalService.list(payload);
    const rows = succeeded(reply) ? reply.result.list : [];
    // Without rows the callback is not called at all, so a caller must not wait for it.
    if (!Array.isArray(rows) || rows.length === 0) return;
    const login = select(state => state.user.login);
    // Awaited, so that the counts are in the store before the next line reads them.
    await put.resolve({ type: 'order/stateNum' });
    const completed = resultOf(select(state => state.order.stateNum))?.state_success;
    // The sign is compared as text, so a number and its string form match. A count of 0 or a
    // missing one bars a member, but not a visitor.
    const due = (row: ModalRow) =>
      String(row.sign) === String(MODAL_SIGN.HOME) && row.state === 1 && (!login || Boolean(completed));
    // When several rows are due, the last one wins.
    const row = rows.findLast(due);
    callback?.({ visible: row !== undefined, data: row ? asPopup(row) : null });
  },
});
