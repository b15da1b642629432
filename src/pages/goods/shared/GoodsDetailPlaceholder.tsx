/*
 * Draws grey blocks in the rough shape of a goods page, with a loading message on top. The message
 * is rendered as part of this tree, not through a call to the toast helper, so it disappears
 * together with the placeholder and needs no clearing.
 */
import { StyleSheet, View } from 'react-native';
import { Placeholder, PlaceholderLine } from '@/components/list/Placeholder';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { ToastContainer } from '@/ui';
import { toastStyles } from '@/utils/toasts';

/** The outline of a goods detail, until it has come. */
export const GoodsDetailPlaceholder = ({ text = '正在加载' }: { text?: string }) => (
  <View style={styles.page}>
    <View style={styles.picture} />
    <Placeholder theme="light" style={styles.block}>
      <PlaceholderLine width={35} height={22} />
      <PlaceholderLine width={90} />
      <PlaceholderLine width={60} />
    </Placeholder>
    <Placeholder theme="light" style={styles.block}>
      <PlaceholderLine width={80} />
      <PlaceholderLine width={100} noMargin />
    </Placeholder>
    <ToastContainer
      type="loading"
      mask={false}
      duration={0}
      styles={toastStyles}
      content={
        <Text role="alert" style={toastStyles.content}>
          {text}
        </Text>
      }
    />
  </View>
);

/**
 * The picture block is square like the carousel that takes its place, so the text blocks below
 * start at about the same height.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: 10, overflow: 'hidden' },
  picture: { aspectRatio: 1, backgroundColor: colors.line },
  block: { padding: 15, backgroundColor: colors.white },
});
