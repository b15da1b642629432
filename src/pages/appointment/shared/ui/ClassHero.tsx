/*
 * Lays out the head of a class's page on a dark gradient: a panel with the date beside the times
 * and place, then the teacher, the title with its description, and the tags. It holds no state and
 * formats no dates or times; they come as finished texts. The tags are the caller's children, and
 * heroTags is exported with styles that suit the dark ground.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { AppointmentAvatar } from './AppointmentAvatar';
import { FAINT, INK, MUTED } from './colors';

interface Props {
  /**
   * Drawn as given in a white box at least 72 wide, which grows with a longer text.
   */
  date: string;
  /** Stands above the times. */
  label: string;
  /**
   * Without an icon the label starts at the left edge, as the gap of 5 applies only between two
   * children.
   */
  icon?: IconName;
  range: string;
  /**
   * Drawn as given, without the written call that the title, description and teacher's name go
   * through, and cut after two lines.
   */
  place: string;
  /**
   * Goes unchanged to the avatar, where it decides on the colours, and through written for the
   * visible name. If that gives an empty result, the stock text stands in its place.
   */
  teacherName?: string;
  /**
   * At size 38 the avatar asks for a picture of 96, since twice 38 is only 76.
   */
  teacherAvatarUrl?: string;
  title: string;
  /**
   * An empty one leaves out the whole Text, and with it the margin of 6 below the title.
   */
  description?: string;
  /** Tags below the title. */
  children: ReactNode;
}

/** When, where, with whom and what: the dark head of a class's page. */
export const ClassHero = (props: Props) => (
  <LinearGradient colors={[INK, '#1F2937']} style={styles.hero}>
    <View style={styles.panel}>
      <View style={styles.date}>
        <Text style={styles.dateLabel}>日期</Text>
        <Text style={styles.dateText}>{props.date}</Text>
      </View>
      <View style={styles.fill}>
        <View style={styles.line}>
          {props.icon && <LucideIcon name={props.icon} size={13} color={FAINT} />}
          <Text style={styles.muted}>{props.label}</Text>
        </View>
        <Text style={styles.range}>{props.range}</Text>
        <Text numberOfLines={2} style={styles.muted}>
          {props.place}
        </Text>
      </View>
    </View>
    <View style={styles.teacher}>
      <AppointmentAvatar name={props.teacherName} uri={props.teacherAvatarUrl} size={38} />
      <View style={styles.fill}>
        <Text style={styles.muted}>授课老师</Text>
        <Text numberOfLines={1} style={styles.teacherName}>
          {written(props.teacherName) || '老师待定'}
        </Text>
      </View>
    </View>
    <View>
      <Text accessibilityRole="header" style={styles.title}>
        {written(props.title)}
      </Text>
      {Boolean(props.description) && <Text style={styles.description}>{written(props.description)}</Text>}
    </View>
    <View style={styles.tags}>{props.children}</View>
  </LinearGradient>
);

/** The texts that stand as tags below the title. */
export const heroTags = StyleSheet.create({
  tag: {
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 13,
    color: colors.white,
    fontSize: 12,
    backgroundColor: 'rgba(255,255,255,0.12)',
  },
  muted: { color: FAINT, backgroundColor: 'rgba(255,255,255,0.06)' },
  /** The member's own part in the class. */
  own: { color: INK, fontWeight: '600', backgroundColor: colors.white },
});

/**
 * fill takes the width left beside the date box or the avatar, so long texts wrap or are cut there
 * instead of running out of the card.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, minWidth: 0 },
  hero: { gap: 16, padding: 16, borderRadius: 22, overflow: 'hidden' },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(255,255,255,0.07)',
  },
  date: { alignItems: 'center', minWidth: 72, padding: 10, borderRadius: 12, backgroundColor: colors.white },
  dateLabel: { color: MUTED, fontSize: 11 },
  dateText: { marginTop: 2, color: INK, fontSize: 20, fontWeight: '700' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  muted: { color: FAINT, fontSize: 12, lineHeight: 17 },
  range: { marginVertical: 2, color: colors.white, fontSize: 22, fontWeight: '700' },
  teacher: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  teacherName: { color: colors.white, fontSize: 15, fontWeight: '600' },
  title: { color: colors.white, fontSize: 22, lineHeight: 29, fontWeight: '700' },
  description: { marginTop: 6, color: '#D1D5DB', fontSize: 14, lineHeight: 21 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
