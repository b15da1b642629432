import KitPicker from '@ant-design/react-native/es/picker';
import { draw } from '@/testing/draw';
import { Picker } from './Picker';

jest.mock('@ant-design/react-native/es/picker', () => ({ __esModule: true, default: jest.fn(() => null) }));

const regions = (name: string) => [{ label: '上海', value: 1, children: [{ label: name, value: 11 }] }];

test('a choice under way survives new lists of the same options', () => {
  const given = () => jest.mocked(KitPicker as unknown as jest.Mock).mock.lastCall?.[0];
  const { update } = draw(<Picker data={regions('静安区')} value={[1, 11]} />);
  const { data, value } = given();
  update(<Picker data={regions('静安区')} value={[1, 11]} />);
  expect(given().data).toBe(data);
  expect(given().value).toBe(value);
  update(<Picker data={regions('徐汇区')} value={[]} />);
  expect(given()).toMatchObject({ data: regions('徐汇区'), value: [] });
});
