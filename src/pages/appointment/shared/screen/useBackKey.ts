import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { onBackButton } from '@/platform/backButton';

/** The phone's back button does the same as the screen's own while the screen has the focus. */
export const useBackKey = (back: () => void) => useFocusEffect(useCallback(() => onBackButton(back), [back]));
