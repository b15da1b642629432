import { StyleSheet, View } from 'react-native';
import { NavHeader } from '@/components/header/NavHeader';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useGoBack } from '@/components/navigation';
import { Press } from '@/components/Press';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { MoreAction } from './MoreAction';

/** The way back and the menu: on discs of their own over a picture, or on a white bar. */
export function GoodsHeader({ solid, title = '商品详情' }: { solid: boolean; title?: string }) {
  const goBack = useGoBack();
  const look = solid ? styles.plain : styles.disc;
  const color = solid ? colors.text : colors.white;
  return (
    <NavHeader
      transparent
      pageTitle={title}
      backgroundColor={solid ? colors.white : undefined}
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
