import type { ReactNode } from 'react';
import { View } from 'react-native';
import { lookStyles } from '@/theme/look';
import { RemarkView } from './RemarkView';
import { type RemarkActs, useRemarkActs } from './useRemarkActs';
import type { Remark } from './useTalk';

interface Props {
  remark: Remark;
  /** Whom it answers. */
  answered?: string;
  /** A message has led to it. */
  pointed: boolean;
  acts: RemarkActs;
  children?: ReactNode;
}

/** A comment or reply as a row of a list. */
export function RemarkRow({ remark, answered, pointed, acts, children }: Props) {
  const styles = useStyles();
  const actsOn = useRemarkActs(acts);
  return (
    <View style={[styles.row, pointed && styles.pointed]}>
      <RemarkView remark={remark} answered={answered} {...actsOn(remark, remark)}>
        {children}
      </RemarkView>
    </View>
  );
}

const useStyles = lookStyles(look => ({
  row: { paddingHorizontal: 20, paddingVertical: 14 },
  pointed: { backgroundColor: look.pointed },
}));
