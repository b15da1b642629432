/*
 * Draws an order page from the fixed values in `SAMPLE`: the album with its price in a card, and
 * the total beside the button in the footer. No service is called, and the only state is whether
 * the heart is on, which starts as off each time the page is mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageCache } from '@/components/image/ImageCache';
import { BuyBar } from '@/components/price/BuyBar';
import { NB } from '@/components/price/NB';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';

/**
 * These words stand here for the route and again as the frame's `title`; change both together.
 */
export const screenProps = { options: standardOptions('确认订单') };

/**
 * The two amounts are separate: 100 is drawn beside the cover and 200 in the footer, and neither
 * is worked out from the other.
 */
const SAMPLE = {
  title: '芭蕾舞训练',
  singer: '林以宁',
  img: '/media/picture/album-1-600x600.png',
  price: 100,
  total: 200,
};

/** A draft of the page on which music is paid with coins: nothing leads here yet, and it orders nothing. */
export default function AlbumBuyConfirm() {
  const [on, setOn] = useState(false);
  // Built at each draw because the first entry follows `on`. `as const` keeps the names as literal
  // types instead of plain strings. Each `label` is also the React key, so no two may be equal.
  const icons = [
    { name: on ? 'heart' : 'hearto', label: '收藏', color: on ? colors.brand : colors.second },
    { name: 'download', label: '下载', color: colors.second },
    { name: 'sharealt', label: '分享', color: colors.second },
  ] as const;
  // In the row of icons `label` is taken out first, so the spread carries only `name` and `color`.
  // The name is `heart` only while `on` is true: then the fill takes the brand color, otherwise it
  // is `none`.
  return (
    <ScreenFrame
      title="确认订单"
      contentStyle={styles.content}
      footer={
        <BuyBar label="兑换订单" onBuy={() => undefined}>
          <NB price={SAMPLE.total} />
        </BuyBar>
      }
    >
      <View style={[styles.card, styles.row]}>
        <ImageCache source={{ uri: SAMPLE.img }} style={styles.cover} />
        <View style={styles.texts}>
          <Text style={styles.title}>{SAMPLE.title}</Text>
          <Text style={styles.singer}>{`${tx('歌手：')}${SAMPLE.singer}`}</Text>
          <NB price={SAMPLE.price} />
          <View style={styles.icons}>
            {icons.map(({ label, ...icon }) => (
              <LucideIcon
                key={label}
                {...icon}
                size={20}
                fill={icon.name === 'heart' ? icon.color : 'none'}
                accessibilityLabel={tx(label)}
                onPress={() => setOn(!on)}
              />
            ))}
          </View>
        </View>
      </View>
      <View style={styles.card}>
        <Text accessibilityRole="header" style={styles.title}>
          账号积分兑换
        </Text>
      </View>
    </ScreenFrame>
  );
}

/**
 * `texts` takes the width that the cover of 110 leaves, so a long title wraps there instead of
 * pushing past the card.
 */
const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  card: { padding: 16, borderRadius: 16, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  cover: { width: 110, height: 110, borderRadius: 12 },
  texts: { flex: 1, gap: 8 },
  title: { color: colors.text, fontSize: 16, fontWeight: '600' },
  singer: { color: colors.quiet, fontSize: 13 },
  icons: { flexDirection: 'row', gap: 22 },
});
