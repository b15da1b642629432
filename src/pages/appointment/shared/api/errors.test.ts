/*
 * Checks that permission refusals, by code or wording, get the general text and others their own
 * words or the fallback.
 */
import { appointmentActionErrorMessage } from './errors';

test.each([
  [{ code: 403, msg: '无权访问该门店' }, '预约信息暂时无法加载'],
  [{ code: 500, message: 'Permission Denied for store' }, '预约信息暂时无法加载'],
  [{ code: 409, msg: '名额已满' }, '名额已满'],
  [{ code: 400 }, '签到失败'],
])('a write refused with %j is told as %s', (reply, text) => {
  expect(appointmentActionErrorMessage(reply, '签到失败')).toBe(text);
});
