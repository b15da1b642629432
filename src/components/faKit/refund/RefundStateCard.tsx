/*
 * Turns a refund record into banners, one for each line that `bannerLines` gives for the current
 * time. A line can bring a countdown, a formatted time, both or neither.
 */
import { Text } from '@/components/Text';
import type { RefundRecord } from '@/services/refund';
import { Time } from '@/utils/time';
import { Countdown } from '../Countdown';
import { bannerText, StateBanner } from '../order/StateBanner';
import { TimeFormat } from '../TimeFormat';
import { bannerLines } from './refundStates';

/**
 * `until` and `at` are compared with undefined, so a 0 still counts as given. The key joins text
 * and `until`, which keeps lines with the same text but different ends apart.
 */
export const RefundStateCard = ({ refundInfo }: { refundInfo: RefundRecord }) =>
  bannerLines(refundInfo, Time.timestamp()).map(({ text, until, at }) => (
    <StateBanner key={`${text}${until}`} title={text}>
      {until !== undefined && (
        <>
          <Text style={bannerText.small}>还剩</Text>
          <Countdown countdown={Time.nowSeconds(until)} format="dd天hh时mm分" />
        </>
      )}
      {at !== undefined && <TimeFormat value={at} style={bannerText.small} />}
    </StateBanner>
  ));
