import dayjs from 'dayjs';
import { lazy, Suspense } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDisplayImage } from '@/components/image/useDisplayImage';
import { Text } from '@/components/Text';
import { useTime } from '@/components/useTime';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import failed from '@/images/fetchStatus/networkImageError.png';

const QrCode = lazy(() => import('react-native-qrcode-svg'));

export interface PosterContent {
  img: string;
  /** Stands over the picture. */
  desc: string;
  name: string;
  line: string;
  /** What to scan: a picture of it, or the text that it holds. */
  code: { picture: string } | { text: string };
}

interface Props extends PosterContent {
  /** Is told the address of each picture once it, or what stands in its place, is drawn. */
  onDrawn: (uri: string) => void;
}

const CODE = 80;

const startOfDay = (now: number) => dayjs(now).startOf('day').valueOf();

/** Today's poster of a member's practice, to be kept as a picture. */
export function Poster({ img, desc, name, line, code, onDrawn }: Props) {
  const today = dayjs(useTime(startOfDay));
  const window = useWindowDimensions();
  // On a wide screen its picture leaves room for what stands below.
  const width = Math.min(window.width - 30, 0.55 * window.height);
  return (
    <View style={[styles.poster, { width }]}>
      <View>
        <PosterPicture uri={img} side={width} onDrawn={onDrawn} />
        <View style={styles.shade} />
        <View style={styles.date}>
          <Text style={styles.day}>{today.format('DD')}</Text>
          <Text style={styles.month}>{today.format('MM月 YYYY年')}</Text>
        </View>
        <Text numberOfLines={3} style={styles.desc}>
          {written(desc)}
        </Text>
      </View>
      <View style={styles.band}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {written(name) || ' '}
          </Text>
          <Text style={styles.line}>{line}</Text>
          <Text style={styles.hint}>扫码一起来打卡</Text>
        </View>
        {'picture' in code ? (
          <PosterPicture uri={code.picture} side={CODE} onDrawn={onDrawn} />
        ) : (
          <Suspense fallback={<View style={styles.code} />}>
            <QrCode value={code.text} size={CODE} />
          </Suspense>
        )}
      </View>
    </View>
  );
}

interface PictureProps extends Pick<Props, 'onDrawn'> {
  uri: string;
  side: number;
}

/** In React Native's own view: Android can't take a picture of those that the app shows elsewhere. */
function PosterPicture({ uri, side, onDrawn }: PictureProps) {
  const size = { width: side, height: side };
  const { source, lost, attempt, onError } = useDisplayImage({ uri }, { ...size, resizeMode: 'cover' });
  return (
    <Image
      key={attempt}
      source={uri && !lost ? source : failed}
      onLoad={() => onDrawn(uri)}
      onError={onError}
      style={size}
    />
  );
}

const styles = StyleSheet.create({
  poster: { borderRadius: 14, overflow: 'hidden', backgroundColor: colors.white },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.15)' },
  date: { position: 'absolute', top: 20, left: 20 },
  day: { color: colors.white, fontSize: 48, lineHeight: 54, fontWeight: '600' },
  month: { color: colors.white, fontSize: 14 },
  desc: {
    position: 'absolute',
    left: 20,
    right: 20,
    bottom: 20,
    minHeight: 100,
    color: colors.white,
    fontSize: 24,
    lineHeight: 33,
    fontWeight: '700',
  },
  band: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  texts: { flex: 1, gap: 5 },
  name: { color: colors.text, fontSize: 17, fontWeight: '600' },
  line: { color: colors.second, fontSize: 13 },
  hint: { color: colors.quiet, fontSize: 12 },
  code: { width: CODE, height: CODE },
});
