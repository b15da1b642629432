/*
 * Plays the payload's video in place, passing on whether the widget is hidden, and draws nothing
 * without an address.
 */
import { InlineVideo } from '@/components/video/InlineVideo';
import type { PageWidgetProps } from '../renderer/contract';

export default function Video({ payload, hidden }: PageWidgetProps<object, { url?: string }>) {
  return payload.data?.url ? <InlineVideo uri={payload.data.url} hidden={hidden} /> : null;
}
