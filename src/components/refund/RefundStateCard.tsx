import { bannerText, StateBanner } from '@/components/order/StateBanner';
import { Text } from '@/components/Text';
import { Countdown } from '@/components/time/Countdown';
import { TimeFormat } from '@/components/time/TimeFormat';
import type { RefundRecord } from '@/services/refund';
import { Time } from '@/utils/time';
import { bannerLines } from './refundStates';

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
