/*
 * Turns the payload's links into list rows that open through handelLink.
 */
import { View } from 'react-native';
import { LinkRow } from '@/components/LinkRow';
import type { PageLink } from '@/services/pageRecords';
import { listOf } from '@/utils/listOf';
import type { PageWidgetProps } from '../renderer/contract';

interface Row {
  title?: string;
  link?: PageLink;
}

/** Links as the rows of a list. */
export default function TextNav({ payload, handelLink }: PageWidgetProps<object, Row[]>) {
  // Rows have no id, so their place serves as key. The divider starts with the second row, which
  // keeps the top of the list free of a line.
  return (
    <View>
      {listOf(payload.data).map(({ title = '', link }, index) => (
        <LinkRow
          key={index}
          accessibilityRole="link"
          title={title}
          divided={index > 0}
          onPress={() => handelLink(link)}
        />
      ))}
    </View>
  );
}
