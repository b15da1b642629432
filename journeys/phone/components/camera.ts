import { page, soon } from '../page.ts';
import { send } from '../tree/events.ts';
import type { Kind } from '../tree/view.ts';

/** What the camera would read is typed. */
export const camera: Kind = {
  appear: view =>
    soon(() => {
      const data = page.prompt('扫码');
      if (data) send(view.node, 'topBarcodeScanned', { data, type: 'qr', bounds: {}, cornerPoints: [] });
    }),
};
