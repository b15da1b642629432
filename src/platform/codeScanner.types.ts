import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeScannerProps {
  /** Told each code that comes into view, once for as long as it stays the same. */
  onCode: (text: string) => void;
  /** Stands in the place of the camera when the member does not allow it. */
  refused: ReactNode;
  style?: StyleProp<ViewStyle>;
}
