import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavHeader } from '@/components/header/NavHeader';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useGoBack } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { BasePage } from '@/pages/page/shared/BasePage';
import type { PageRecord } from '@/services/pageRecords';
import { windowWidth } from '@/theme/styles';
import { MoreAction } from './MoreAction';

interface Props {
  /** The goods' own decorated page, below its blocks. */
  page?: Partial<PageRecord>;
  /** Reads the goods anew after the app was away for a while. */
  onReturn?: () => Promise<unknown>;
  /** The bar at the bottom. */
  bar?: ReactNode;
  children: ReactNode;
}

/** The frame of a goods detail: its picture reaches the top, and the header lies over it. */
export function GoodsFrame({ page, onReturn, bar, children }: Props) {
  const [past, setPast] = useState(false);
  return (
    <ScreenFrame header={<GoodsHeader solid={past} />} scroll={false}>
      <BasePage
        page={page ?? EMPTY}
        pullDownRefresh={false}
        onPullDownRefresh={onReturn}
        onScroll={({ nativeEvent }) => setPast(nativeEvent.contentOffset.y >= windowWidth - 50)}
        ListHeaderComponent={<View>{children}</View>}
      />
      {bar}
    </ScreenFrame>
  );
}

const EMPTY = { background_color: colors.page };

/** The way back and the menu: on discs of their own over a picture, or on a white bar. */
export function GoodsHeader({ solid }: { solid: boolean }) {
  const goBack = useGoBack();
  const look = solid ? styles.plain : styles.disc;
  const color = solid ? colors.text : '#fff';
  return (
    <NavHeader
      transparent
      backgroundColor={solid ? '#fff' : undefined}
      wrapperStyle={styles.over}
      horizontalInset={12}
      left={
        <Press accessibilityLabel={tx('返回')} onPress={goBack} style={look}>
          <LucideIcon name="chevron-left" size={solid ? 26 : 22} color={color} />
        </Press>
      }
      right={
        <MoreAction>
          <View style={look}>
            <LucideIcon name="more-horizontal" size={solid ? 26 : 20} color={color} />
          </View>
        </MoreAction>
      }
    />
  );
}

const disc = { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  plain: disc,
  disc: { ...disc, borderRadius: 18, backgroundColor: 'rgba(0,0,0,0.35)' },
});
