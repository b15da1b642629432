/*
 * Applies for a refund of one order line, with or without returning the goods, as refund_type
 * says. The reasons are loaded for that type, the line by OrderLineFrame, and the draft is kept in
 * useFields. On submit, whatIsMissing checks the draft, applicationOf turns it into the request,
 * and useSend carries it out. The amount is worked out from the line and shown, but is not part of
 * the request.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ChoiceRow, PicturesRow } from '@/components/form/choiceRows';
import { FormRow } from '@/components/form/FormRow';
import { Retry } from '@/components/form/Retry';
import { TextareaRow } from '@/components/form/TextareaRow';
import { useFields } from '@/components/form/useFields';
import { LoadFailed } from '@/components/LoadFailed';
import { MainButton } from '@/components/MainButton';
import { useParams } from '@/components/navigation';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { REFUND_TYPES } from '@/components/refund/refundStates';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { useSend } from '@/components/useSend';
import { LINE_REFUNDS, orderService } from '@/services/order';
import { refundService } from '@/services/refund';
import { mapResult } from '@/utils/apiResponse';
import { addOnce } from '@/utils/once';
import { toasts } from '@/utils/toasts';
import { ARRIVALS, applicationOf, emptyApplication, moneyBack, whatIsMissing } from './application';
import { OrderLineFrame } from './OrderLineFrame';

export const screenProps = { options: standardOptions() };

/**
 * Label and value are the same text, so the draft holds the words the member saw. For ARRIVALS
 * this is needed, as applicationOf finds the number by looking the text up in that list.
 */
const optionsOf = (labels: readonly string[]) => labels.map(label => ({ label, value: label }));

/** Asks for the money of an order's line. */
export default function ServiceApplyImpl() {
  const { id, refund_type } = useParams<'refund/serviceApply'>();
  // Loaded apart from the order line, so a failure here leaves the rest of the form usable and is
  // shown, with a retry, in the reason row.
  const reasons = useLoad(signal => refundService.reasonList({ refund_type }, { signal }), {
    subject: refund_type,
  });
  const form = useFields(emptyApplication);
  const { draft, change, field, photos } = form;
  // Made on the first render and kept, so repeated submits share one guard.
  const [once] = useState(() => addOnce());
  const [send, busy] = useSend(form, () => toasts.success('提交成功'));

  function submit() {
    // Must come before applicationOf: for a return without an arrival, the lookup there would give
    // -1 + 1 = 0, which stands for neither choice.
    const missing = whatIsMissing(draft, refund_type);
    if (missing) return toasts.fail(missing);
    // The last function looks for the outcome on the order line: a refund under way yields a list
    // with this line's id, any other state an empty list. It thus shows whether an application is
    // there without needing the reply to apply.
    send(() =>
      once(applicationOf(draft, { id, refund_type }), refundService.apply, async () =>
        mapResult(await orderService.goodsInfo({ id }), line =>
          line.refund_state === LINE_REFUNDS.UNDER_WAY ? [{ id }] : [],
        ),
      ),
    );
  }

  return (
    <OrderLineFrame
      id={id}
      title={refund_type === REFUND_TYPES.RETURN ? '申请退货退款' : '申请退款'}
      footer={<MainButton label="提交申请" busy={busy} onPress={submit} />}
    >
      {line => {
        // A revised price above zero wins over the price paid: 280.00 revised and 295.20 paid
        // gives 280.00. The points are undefined unless above zero, which leaves their note out.
        const { money, points } = moneyBack(line);
        return (
          <View>
            <ChoiceRow
              title="退款原因："
              placeholder="请选择退款原因"
              options={optionsOf(reasons.value?.list.map(({ title }) => title) ?? [])}
              none={
                !reasons.loading && (
                  <LoadFailed
                    within
                    reason={reasons.failed ?? '暂无可选的退款原因'}
                    onRetry={reasons.reload}
                  />
                )
              }
              value={draft.reason ? [draft.reason] : []}
              onChange={([reason]) => change({ reason: String(reason ?? '') })}
              message={reasons.failed}
              after={reasons.failed && <Retry onPress={() => void reasons.reload()} />}
            />
            {refund_type === REFUND_TYPES.RETURN && (
              <ChoiceRow
                title="货物状态："
                placeholder="请选择货物状态"
                options={optionsOf(ARRIVALS)}
                value={draft.arrival ? [draft.arrival] : []}
                onChange={([arrival]) => change({ arrival: String(arrival ?? '') })}
              />
            )}
            <FormRow title="退款金额：" desc={points && `另退还抵扣的积分 ¥${points}`}>
              <GoodsPrice price={money} fontSize={18} />
            </FormRow>
            <TextareaRow
              title="退款说明："
              placeholder="选填，请描述您遇到的问题"
              rows={3}
              {...field('explanation')}
            />
            <PicturesRow
              title="上传凭证："
              max={9}
              uploads={photos}
              onChange={images => change({ images })}
            />
          </View>
        );
      }}
    </OrderLineFrame>
  );
}
