import { useIsFocused } from '@react-navigation/native';
import { useBackButton } from '@/components/useBackButton';

/** The phone's back button does the same as the screen's own while the screen has the focus. */
export const useBackKey = (back: () => void) => useBackButton(useIsFocused(), back);
