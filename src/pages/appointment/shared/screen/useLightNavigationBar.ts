import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { applyLightNavigationBar, restoreDefaultNavigationBar } from '@/diagnostics/systemBars';

/** A light system navigation bar while the screen has the focus. */
export const useLightNavigationBar = () =>
  useFocusEffect(
    useCallback(() => {
      void applyLightNavigationBar();
      return () => void restoreDefaultNavigationBar();
    }, []),
  );
