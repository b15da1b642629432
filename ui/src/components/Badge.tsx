/*
 * Draws a coloured mark with a text, a number or nothing in it, alone or laid over its children.
 * The dot is one shared element that is recognised by identity, so another empty View would be
 * treated as ordinary content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { type NativeProps, withNativeProps } from './withNativeProps';

interface BadgeProps extends NativeProps {
  /** A text, a number, or `Badge.dot`. */
  content?: ReactNode;
  color?: string;
  bordered?: boolean;
  wrapperStyle?: ViewStyle;
  children?: ReactNode;
}

/** Asks for a dot without a text. */
const dot = <View />;

/**
 * A style from the caller replaces the default offsets as a whole, so one that sets just `top`
 * loses `right: -5`.
 */
function Mark({ style = { right: -5, top: -5 }, ...props }: BadgeProps) {
  const { content, color = '#ff411c', bordered = false, wrapperStyle, children } = props;
  // A count of 0 is shown although it is falsy; empty text, null and false give no badge.
  const badge =
    content || content === 0
      ? withNativeProps(
          { ...props, style },
          <View
            style={[
              styles.badge,
              { backgroundColor: color, borderWidth: bordered ? 1 : 0 },
              !!children && { position: 'absolute' },
            ]}
          >
            {content !== dot && <Text style={styles.text}>{content}</Text>}
          </View>,
        )
      : null;
  if (!children) return badge;
  return (
    <View style={[wrapperStyle, { flexDirection: 'row' }]}>
      <View>
        {children}
        {badge}
      </View>
    </View>
  );
}

export const Badge = Object.assign(Mark, { dot });

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 8,
    minHeight: 8,
    borderRadius: 100,
    borderColor: '#FFFFFF',
  },
  text: { paddingHorizontal: 4, paddingVertical: 1, fontSize: 12, color: '#fff' },
});
