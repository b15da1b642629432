import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { type RefObject, useEffect, useState } from 'react';

export type SheetRef = RefObject<BottomSheetModal | null>;

class SheetOpener {
  private timer: ReturnType<typeof setTimeout> | undefined;
  private opened: SheetRef | undefined;

  /** A request made while another sheet closes can get lost, so it is made twice. */
  open = (sheet: SheetRef): void => {
    this.cancel();
    const present = () => sheet.current?.present();
    present();
    this.opened = sheet;
    this.timer = setTimeout(present, 275);
  };

  /** Closes the open sheet. One that is closed must not be told so: it would never open again. */
  dismiss = (): void => this.opened?.current?.dismiss();

  /** For the sheets to tell that they close. */
  onClose = (sheet: SheetRef): void => {
    if (this.opened !== sheet) return;
    this.cancel();
    this.opened = undefined;
  };

  cancel = (): void => clearTimeout(this.timer);
}

/** Opens sheets, one at a time. */
export function useSheetOpener(): SheetOpener {
  const [opener] = useState(() => new SheetOpener());
  useEffect(() => opener.cancel, [opener]);
  return opener;
}
