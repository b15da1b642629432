/*
 * Runs fa against the studio server that STUDIO_WORLD names, and checks its requests, failures,
 * area options and toasts. Through control a test sets how a path answers and reads back the calls
 * that arrived. The session test replaces the global store, and the toast test replaces the
 * methods of Toast.
 */
import Toast from '@ant-design/react-native/es/toast';
import { keyValue } from '@/platform/keyValue';
import type { AppStore } from '@/store/types';
import { control } from '../../../studio/control';
import { fa } from './fa';

const studio = process.env.STUDIO_WORLD ?? '';

test('a query for GET, the whole body for POST', async () => {
  // request reads the token from this store, so it must be there before the first call.
  await keyValue.set('token', JSON.stringify({ access_token: 'abc' }));
  // Both requests below are answered with code 0, hence two times.
  await control(studio, { fault: { path: 'order/list', code: 0, times: 2 } });
  await fa.request({ url: '/server/order/list', method: 'GET', data: { page: 1 } });
  // An address that contains "http" is used as it is, without apiUrl in front.
  await fa.request({ url: `${studio}/v3/server/order/list`, method: 'POST', data: { a: '', b: [] } });
  const { calls } = await control(studio);
  // The page comes back as '1' because a query carries text; the body keeps its empty values.
  expect(calls.map(call => [call.method, call.data, call.headers['access-token']])).toEqual([
    ['GET', { page: '1' }, 'abc'],
    ['POST', { a: '', b: [] }, 'abc'],
  ]);
});

test('a failure says what happened', async () => {
  // A dropped connection leaves no reply to read, so request takes its catch branch and resolves
  // with code 999 instead of throwing.
  await control(studio, { fault: { path: 'order/list', drop: true, times: 1 } });
  expect(await fa.request({ url: '/server/order/list', method: 'GET' })).toMatchObject({
    code: 999,
    msg: '网络连接失败，请检查本地服务或网络后重试',
    result: null,
  });
});

test('an ended sign-in signs out', async () => {
  const dispatch = jest.fn();
  global.appStore = { getState: () => ({ user: { login: true } }), dispatch } as unknown as AppStore;
  await control(studio, { fault: { path: 'order/list', code: 10005 } });
  await fa.request({ url: '/server/order/list', method: 'GET' });
  // request does not wait for endSessionOn, so the dispatch may come after its reply.
  await new Promise(done => setTimeout(done, 5));
  expect(dispatch).toHaveBeenCalledWith({ type: 'user/invalidateSession' });
});

test('regions become picker options', () => {
  const tree = [{ id: 1, name: '北京', _child: [{ id: 2, name: '朝阳', label: '' }] }];
  // The id becomes the value and _child the children; an own label goes before the name, and a
  // leaf gets an empty array.
  expect(fa.getAntAreaList(tree)).toEqual([
    { label: '北京', value: 1, children: [{ label: '', value: 2, children: [] }] },
  ]);
  expect(fa.getAntAreaList(null)).toEqual([]);
});

test('toasts', async () => {
  // These are the arrays the spies go on filling, so they can be taken before any toast is shown.
  const calls = (['info', 'success', 'fail'] as const).map(
    kind => jest.spyOn(Toast, kind).mockReturnValue(0).mock.calls,
  );
  // An unknown type shows as info, and its time of 3 stays for the success toast that follows.
  fa.toast.show({ title: '已复制', time: 3, type: 'warning' });
  fa.toast.success('好');
  // Without options the type is fail and the time goes back to 1.
  fa.toast.show();
  await new Promise(done => setTimeout(done, 5));
  const [info, success, fail] = calls.map(kind => kind.map(([options]) => options));
  expect(info).toMatchObject([{ content: { props: { children: '已复制' } }, duration: 3, mask: false }]);
  expect(success).toMatchObject([{ content: { props: { children: '好' } }, duration: 3 }]);
  expect(fail).toMatchObject([{ content: { props: { children: '' } }, duration: 1 }]);
});
