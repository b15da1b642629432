/*
 * Shows the pictures handed over by the route in a zoomable gallery, with a back button, a counter
 * and a caption laid over it. The gallery reports each change of picture, and the counter and the
 * caption follow that report. A tap on the picture leaves the screen just as the back button does.
 */
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusedStatusBar } from '@/components/header/SystemBarsProvider';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useGoBack, useParams } from '@/components/navigation';
import { Press } from '@/components/Press';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { ZoomGallery } from '@/components/viewer/ZoomGallery';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';

export const screenProps = { options: standardOptions() };

/** Pictures one by one on black, each with its caption. */
export default function PhotoGallery() {
  const goBack = useGoBack();
  const { top } = useSafeAreaInsets();
  // Both may be left out of the route: then there are no pictures and the count starts at the
  // first.
  const { images = [], index = 0 } = useParams<'photoGallery'>();
  // Starts at the picture that was asked for and then follows the gallery. The gallery itself
  // keeps getting the route's `index`, so a swipe doesn't feed back into it as a new starting
  // point.
  const [current, setCurrent] = useState(index);
  useFocusedStatusBar({ barStyle: 'light-content', backgroundColor: '#000', title: '图片' });

  // Keeps the controls below the status bar, with a minimum where the inset is small: an inset of
  // 0 gives 40 on iOS and 5 elsewhere, while an inset of 59 stays 59.
  const barTop = Math.max(top, Platform.OS === 'ios' ? 40 : 5);
  return (
    <View style={styles.screen}>
      <ZoomGallery
        uris={images.map(image => image.source.uri)}
        index={index}
        onIndexChange={setCurrent}
        onTap={goBack}
      />
      <Press onPress={goBack} style={[styles.back, { top: barTop }]}>
        <LucideIcon name="chevron-left" size={30} color={colors.white} />
        <Text style={styles.backText}>返回</Text>
      </Press>
      <View style={[styles.counter, { top: barTop + 5 }]}>
        <Text style={styles.count}>
          {current + 1} / {images.length}
        </Text>
      </View>
      <View style={styles.captionBand}>
        <Text style={styles.caption}>{written(images[current]?.caption)}</Text>
      </View>
    </View>
  );
}

/**
 * The counter and the caption let touches through, so swipes and taps there still reach the
 * gallery. The counter sits 5 lower than the back button because it is 30 high and the button 40,
 * which puts both on one middle line.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  back: { position: 'absolute', left: 10, height: 40, flexDirection: 'row', alignItems: 'center' },
  backText: { fontSize: 17, color: colors.white },
  counter: {
    position: 'absolute',
    right: 15,
    width: 60,
    height: 30,
    borderRadius: 15,
    backgroundColor: '#222',
    pointerEvents: 'none',
  },
  count: { fontSize: 15, lineHeight: 30, color: colors.white, textAlign: 'center' },
  captionBand: {
    position: 'absolute',
    bottom: 30,
    width: '100%',
    minHeight: 65,
    paddingHorizontal: 20,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  caption: { fontSize: 15, fontStyle: 'italic', color: colors.white, textAlign: 'center' },
});
