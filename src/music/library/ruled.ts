import { StyleSheet } from 'react-native';
import type { Look } from '@/theme/look';

/** A row of the library, with a line below it. */
export const ruled = ({ line }: Look) =>
  ({
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: line,
  }) as const;
