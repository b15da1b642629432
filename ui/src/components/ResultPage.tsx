/*
 * Fills a page with an outcome: a mark, texts and details at the top, the children in the middle
 * and up to two buttons at the bottom. Page takes its mark from StatusMark unless `icon` is given,
 * and hands the details to a component with its own state, so folding them does not draw the whole
 * page anew. Page and Card both go through withNativeProps, and Card is reached as
 * `ResultPage.Card`.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from './Button';
import { type Status, StatusMark } from './Result';
import { Text } from './Text';
import { TouchableOpacity } from './TouchableOpacity';
import { Colors } from './theme/colors';
import { type NativeProps, withNativeProps } from './withNativeProps';

interface Detail {
  label: string;
  value: string;
}

interface ResultPageProps extends NativeProps {
  status?: Status;
  /**
   * Replaces the mark; null counts as not given.
   */
  icon?: ReactNode;
  title?: ReactNode;
  description?: ReactNode;
  details?: readonly Detail[];
  primaryButtonText?: ReactNode;
  secondaryButtonText?: ReactNode;
  onPrimaryButtonClick?: () => void;
  onSecondaryButtonClick?: () => void;
  children?: ReactNode;
}

/**
 * More details than this start folded: of 5 the first 3 are drawn with a toggle, while 3 or fewer
 * are drawn whole without one.
 */
const FEW = 3;

/**
 * Lets a button text such as `ready && 'Next'` leave the button out when `ready` is false; 0 and
 * an empty string still count as content.
 */
const hasContent = (node: ReactNode) => node !== undefined && node !== null && node !== false;

function Page(props: ResultPageProps) {
  const { status = 'info', icon, title, description, details = [], children } = props;
  const { primaryButtonText, secondaryButtonText } = props;
  return withNativeProps(
    props,
    <View style={styles.page}>
      <View style={styles.head}>
        {icon ?? <StatusMark status={status} />}
        {typeof title === 'string' ? <Text h4>{title}</Text> : title}
        {typeof description === 'string' ? <Text color={Colors.weak}>{description}</Text> : description}
        {details.length > 0 && <Details details={details} />}
      </View>
      {children}
      <View style={styles.buttons}>
        {hasContent(secondaryButtonText) && (
          <Button block large onPress={props.onSecondaryButtonClick}>
            {secondaryButtonText}
          </Button>
        )}
        {hasContent(primaryButtonText) && (
          <Button block large primary onPress={props.onPrimaryButtonClick}>
            {primaryButtonText}
          </Button>
        )}
      </View>
    </View>,
  );
}

function Details({ details }: { details: readonly Detail[] }) {
  // Kept while the details change, but lost once the list is empty, since Page then removes this
  // component.
  const [collapsed, setCollapsed] = useState(true);
  return (
    <View style={styles.details}>
      {details.slice(0, collapsed ? FEW : undefined).map(({ label, value }, index) => (
        <View key={index} style={styles.detail}>
          <Text color={Colors.weak}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
      {details.length > FEW && (
        <TouchableOpacity onPress={() => setCollapsed(!collapsed)} style={styles.toggle}>
          <Text color={Colors.primary}>{collapsed ? '展开' : '收起'}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const Card = (props: NativeProps & { children?: ReactNode }) =>
  withNativeProps(props, <View>{props.children}</View>);

export const ResultPage = Object.assign(Page, { Card });

const styles = StyleSheet.create({
  page: { gap: 20, padding: 20 },
  head: { alignItems: 'center', gap: 8 },
  details: { alignSelf: 'stretch', gap: 12, marginTop: 12 },
  detail: { flexDirection: 'row', justifyContent: 'space-between', gap: 20 },
  value: { flexShrink: 1 },
  toggle: { alignSelf: 'center', padding: 4 },
  buttons: { flexDirection: 'row', gap: 12 },
});
