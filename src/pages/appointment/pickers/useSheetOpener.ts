import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { type RefObject, useCallback, useEffect, useMemo, useRef } from 'react';

/** Dismiss it only while it is open: one that is told to close before would never open. */
export type SheetRef = RefObject<BottomSheetModal | null>;

/** Opens sheets, one at a time. A request made while another sheet closes can get lost, so it is made twice. */
export function useSheetOpener() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancel = useCallback(() => clearTimeout(timer.current), []);
  useEffect(() => cancel, [cancel]);
  return useMemo(() => {
    const open = (sheet: SheetRef) => {
      cancel();
      const present = () => sheet.current?.present();
      present();
      timer.current = setTimeout(present, 275);
    };
    return { open, cancel };
  }, [cancel]);
}
