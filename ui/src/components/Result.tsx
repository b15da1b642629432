/*
 * Shows an outcome as a coloured round mark with a title and a description below it. `statuses`
 * holds the colour and icon of each known status, and both the type Status and the check in
 * isKnown derive from it, so a new status begins with an entry there. StatusMark can also be drawn
 * without the rest.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from './icon/Icon';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { type NativeProps, withNativeProps } from './withNativeProps';

const statuses = {
  success: { color: Colors.success, icon: 'success' },
  error: { color: Colors.danger, icon: 'fail' },
  info: { color: Colors.primary, icon: 'info' },
  waiting: { color: Colors.success, icon: 'waiting' },
  warning: { color: Colors.warning, icon: 'warning' },
};

export type Status = keyof typeof statuses;

/**
 * Looks at own keys only, so a name inherited from Object, such as "toString", does not pass.
 */
const isKnown = (status: string): status is Status => Object.hasOwn(statuses, status);

export function StatusMark({ status }: { status: string }) {
  // Any string may come in here; an unknown one draws nothing rather than failing on the lookup
  // below.
  if (!isKnown(status)) return null;
  const { color, icon } = statuses[status];
  return (
    <View style={[styles.mark, { backgroundColor: color }]}>
      <Icon name={icon} size={30} color="#FFFFFF" />
    </View>
  );
}

interface ResultProps extends NativeProps {
  /** Without one nothing is drawn. */
  status?: Status | '' | null;
  /** In place of the mark of the status, if that is known. */
  icon?: ReactNode;
  title?: ReactNode;
  description?: ReactNode;
}

export function Result(props: ResultProps) {
  // Undefined becomes "info", while null or an empty string ends at the next line. An unknown
  // status still draws the texts, but neither the mark nor `icon`.
  const { status = 'info', icon, title, description } = props;
  if (!status) return null;
  return withNativeProps(
    props,
    <View style={styles.result}>
      {isKnown(status) && (icon ?? <StatusMark status={status} />)}
      {typeof title === 'string' ? <Text style={styles.title}>{title}</Text> : <View>{title}</View>}
      {typeof description === 'string' && description ? (
        <Text style={styles.description}>{description}</Text>
      ) : (
        !!description && <View style={styles.below}>{description}</View>
      )}
    </View>,
  );
}

const styles = StyleSheet.create({
  result: { alignItems: 'center', justifyContent: 'center', padding: 20 },
  mark: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 30,
    borderRadius: 1000,
  },
  title: { fontSize: 18, fontWeight: '500', color: '#333333' },
  description: { marginTop: 8, fontSize: 14, color: '#666666', textAlign: 'center' },
  below: { marginTop: 20 },
});
