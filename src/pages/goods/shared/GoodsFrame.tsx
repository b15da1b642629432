import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useScrolledHeader } from '@/components/header/useScrolledHeader';
import { ScreenFrame } from '@/components/ScreenFrame';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { BasePage } from '@/pages/page/shared/BasePage';
import type { GoodsRecord } from '@/services/goodsRecords';
import type { PageRecord } from '@/services/pageRecords';
import { GoodsCarousel } from './GoodsCarousel';
import { GoodsHeader } from './GoodsHeader';

interface Props {
  goods: GoodsRecord;
  /** The header shows its title once the pictures are past. */
  titled?: boolean;
  /** The goods' own decorated page, below all else. */
  page: Partial<PageRecord>;
  /** Reads the goods anew after the app was away for a while. */
  onReturn: () => Promise<unknown>;
  /** The bar at the bottom. */
  bar: ReactNode;
  /** What there is to know about the goods. */
  children: ReactNode;
}

/** The frame of a goods detail: its pictures reach the top, and the header lies over them. */
export function GoodsFrame({ goods, titled, page, onReturn, bar, children }: Props) {
  const { width } = useWindowDimensions();
  const { past, styles: follow, onScroll } = useScrolledHeader(width - 50);
  return (
    <ScreenFrame
      header={<GoodsHeader solid={past} follow={follow} title={goods.title} titled={titled} />}
      scroll={false}
    >
      <BasePage
        page={page}
        pullDownRefresh={false}
        onPullDownRefresh={onReturn}
        onScroll={onScroll}
        ListHeaderComponent={
          <View>
            <GoodsCarousel goods={goods} />
            {children}
            <Text accessibilityRole="header" style={styles.heading}>
              商品详情
            </Text>
          </View>
        }
      />
      {bar}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  heading: {
    marginTop: 10,
    paddingHorizontal: 15,
    paddingVertical: 14,
    color: colors.text,
    fontSize: 16,
    fontWeight: '600',
    backgroundColor: colors.white,
  },
});
