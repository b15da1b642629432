import { createContext, type ReactNode, use, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { txOptional } from '@/i18n/tx';
import { DarkGround } from '@/theme/look';

export interface RowProps {
  icon?: IconName;
  title?: string;
  /** A smaller line under the title. */
  desc?: string;
  /** Marks the title with a star. */
  required?: boolean;
  /** What is wrong with the value. */
  message?: string;
  /** At the end of the row. */
  after?: ReactNode;
  /** Drawn below the row. */
  below?: ReactNode;
}

interface Props extends RowProps {
  /** In place of the icon. */
  before?: ReactNode;
  areaStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<ViewStyle>;
  controlStyle?: StyleProp<ViewStyle>;
  /** The control. */
  children?: ReactNode;
}

const Fault = createContext<{ id: string; message?: string }>({ id: '' });

/** For the control of a row: ties it to what is wrong with its value. */
export function useFault() {
  const { id, message } = use(Fault);
  return message
    ? { 'aria-invalid': true, 'aria-describedby': id, accessibilityHint: txOptional(message) }
    : undefined;
}

/** What the rows of every form stand in: a line of a white list on light ground, a rounded box on dark. */
export function FormRow(props: Props) {
  const { icon, before, title, desc, required, message, after, below, children } = props;
  const ground = use(DarkGround) ? dark : light;
  const id = useId();
  const labelled = !!title || !!desc;
  return (
    <View style={[ground.area, props.areaStyle]}>
      <View style={[ground.box, !!message && ground.wrong, props.style]}>
        {(labelled || !!icon || !!before || !!after || !!children) && (
          <View style={ground.row}>
            {before}
            {icon && <LucideIcon name={icon} size={20} color={ground.icon.color} style={ground.icon} />}
            {labelled && (
              <View style={[styles.label, props.labelStyle]}>
                {!!title && (
                  <Text style={ground.title}>
                    {title}
                    {required && <Text style={styles.star}> *</Text>}
                  </Text>
                )}
                {!!desc && <Text style={styles.desc}>{desc}</Text>}
              </View>
            )}
            <View style={[styles.control, props.controlStyle]}>
              <Fault value={{ id, message }}>{children}</Fault>
            </View>
            {after}
          </View>
        )}
        <Fault value={{ id, message }}>{below}</Fault>
      </View>
      {!!message && (
        <Text id={id} role="alert" style={styles.message}>
          {message}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { width: 120 },
  star: { color: colors.error },
  desc: { marginTop: 5, fontSize: 10, color: colors.faint },
  control: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  message: { marginTop: 6, color: colors.error, fontSize: 12, lineHeight: 16 },
});

const light = StyleSheet.create({
  area: {
    padding: 15,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderBottomColor: colors.page,
  },
  box: {},
  row: { flexDirection: 'row', alignItems: 'center' },
  wrong: {},
  icon: { marginRight: 12, color: colors.quiet },
  title: { fontSize: 15, lineHeight: 20, color: colors.second },
});

const dark = StyleSheet.create({
  area: {},
  box: {
    paddingHorizontal: 16,
    borderRadius: 16,
    // Keeps the text in its place when the border of a wrong row shows.
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: colors.nightField,
  },
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center' },
  wrong: { borderColor: colors.error },
  icon: { marginRight: 12, color: colors.nightSecond },
  title: { fontSize: 15, lineHeight: 20, color: colors.nightSecond },
});
