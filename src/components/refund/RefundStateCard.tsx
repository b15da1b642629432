/*
 * Turns the lines that bannerLines derives from a refund into banners, one for each; an empty list
 * draws nothing.
 */
import { bannerText, StateBanner } from '@/components/order/StateBanner';
import { Text } from '@/components/Text';
import { Countdown } from '@/components/time/Countdown';
import { TimeFormat } from '@/components/time/TimeFormat';
import { useMinute } from '@/components/useTime';
import type { RefundRecord } from '@/services/refund';
import { bannerLines } from './refundStates';

export function RefundStateCard({ refundInfo }: { refundInfo: RefundRecord }) {
  // In seconds, as bannerLines expects.
  const now = useMinute() / 1000;
  // Both checks are against undefined, so a line may have a countdown, a time, both or neither,
  // and a value of 0 still counts.
  return bannerLines(refundInfo, now).map(({ text, until, at }) => (
    <StateBanner key={`${text}${until}`} title={text}>
      {until !== undefined && (
        <>
          <Text style={bannerText.small}>还剩</Text>
          <Countdown until={until} format="dd天hh时mm分" />
        </>
      )}
      {at !== undefined && <TimeFormat value={at} style={bannerText.small} />}
    </StateBanner>
  ));
}
