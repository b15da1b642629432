/*
 * Draws one message as a card, with its time above it. The message's template picks the layout,
 * and its action decides whether the card can be pressed. Colours come from the current look
 * through `useStyles`, while measures that don't depend on it stand in `fixed`. The layouts only
 * draw; where a press leads is settled in `MessageCard`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageCache } from '@/components/image/ImageCache';
import { useAppNavigation } from '@/components/navigation';
import { outsideRoute } from '@/components/outsideRoute';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import type { MessageRecord } from '@/services/message';
import { lookStyles, useLook } from '@/theme/look';
import { dateMinuteInWords } from '@/utils/time';
import { messageTarget } from './messageTarget';

/**
 * A body that is known to be there: `MessageCard` turns away messages without one, so the layouts
 * needn't check.
 */
type Body = NonNullable<MessageRecord['body']>;

/** What stands in the card, by the message's template. */
const layouts: Record<number, (props: { body: Body; leads: boolean }) => ReactNode> = {
  1: OrderMessage,
  2: ActivityMessage,
  3: SystemMessage,
};

export function MessageCard({ message: { template_sign, create_time, body } }: { message: MessageRecord }) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const Layout = layouts[template_sign];
  // A template without a layout, such as 4, draws nothing, and neither does a message without a
  // body. The type of `layouts` promises an entry for every number, so the compiler wouldn't miss
  // this check. It stands below the hooks, which must run on every render.
  if (!Layout || !body) return null;
  const target = messageTarget(body.action);
  // `open` has a value only if the action names a target and `outsideRoute` finds a way to it;
  // otherwise the card is a plain view.
  const open = target && outsideRoute(navigation, target.name, target.param);
  const card = <Layout body={body} leads={open !== undefined} />;
  // The time is compared with 0 and not merely tested, since a bare 0 would be drawn as a child
  // outside a text, which React Native refuses.
  return (
    <View style={fixed.row}>
      {create_time > 0 && <Text style={styles.time}>{dateMinuteInWords(create_time)}</Text>}
      {open ? (
        <Press accessibilityRole="link" onPress={open} style={styles.card}>
          {card}
        </Press>
      ) : (
        <View style={styles.card}>{card}</View>
      )}
    </View>
  );
}

/**
 * This and the other layouts must stay function declarations: `layouts` names them further up
 * while the module loads, and a `const` would not be set by then.
 */
function OrderMessage({ body: { title, description, cover } }: { body: Body }) {
  const styles = useStyles();
  return (
    <View style={fixed.texts}>
      <Text style={styles.title}>{title}</Text>
      <View style={fixed.goods}>
        <ImageCache source={{ uri: cover }} style={fixed.picture} />
        <Text numberOfLines={3} style={[styles.text, fixed.beside]}>
          {written(description)}
        </Text>
      </View>
    </View>
  );
}

/**
 * The banner is left out when there is no cover. `!!` matters for an empty string, which would
 * otherwise itself become a child outside a text.
 */
function ActivityMessage({ body: { title, description, cover } }: { body: Body }) {
  const styles = useStyles();
  return (
    <>
      {!!cover && <ImageCache source={{ uri: cover }} style={fixed.banner} />}
      <View style={fixed.texts}>
        <Text style={[styles.title, fixed.headline]}>{title}</Text>
        <Text style={styles.text}>{description}</Text>
      </View>
    </>
  );
}

/**
 * The only layout that uses `leads`: its row for details appears just when a press on the card
 * opens something. The row has no press of its own, as the whole card takes it.
 */
function SystemMessage({ body: { title, description }, leads }: { body: Body; leads: boolean }) {
  const styles = useStyles();
  const { muted } = useLook();
  return (
    <>
      <View style={fixed.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{description}</Text>
      </View>
      {leads && (
        <View style={styles.more}>
          <Text style={styles.moreText}>查看详情</Text>
          <LucideIcon name="chevron-right" size={16} color={muted} />
        </View>
      )}
    </>
  );
}

/**
 * `beside` lets the description take the width that the picture leaves; `minWidth: 0` allows it to
 * shrink and wrap instead of pushing out of the row.
 */
const fixed = StyleSheet.create({
  row: { paddingVertical: 8, gap: 10 },
  texts: { gap: 8, padding: 16 },
  goods: { flexDirection: 'row', gap: 12 },
  picture: { width: 50, height: 50, borderRadius: 8 },
  beside: { flex: 1, minWidth: 0 },
  banner: { width: '100%', height: 150 },
  headline: { fontSize: 18, lineHeight: 25, fontWeight: '700' },
});

/**
 * `card` hides its overflow so that the banner, which fills the full width, is cut to the rounded
 * corners.
 */
const useStyles = lookStyles(look => ({
  time: {
    alignSelf: 'center',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: look.soft,
    color: look.muted,
    fontSize: 11,
  },
  card: { borderRadius: 18, overflow: 'hidden', backgroundColor: look.card },
  title: { color: look.ink, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  text: { color: look.body, fontSize: 14, lineHeight: 21 },
  more: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: look.line,
  },
  moreText: { color: look.muted, fontSize: 13 },
}));
