/*
 * Draws pickers with the kit's wheels replaced by plain lists, and checks what reaches onChange.
 * The first test presses options as a member would; the second calls the wheels' own handler,
 * caught by the mock.
 */
import type { RMCPickerViewProps } from '@ant-design/react-native/es/picker-view/picker-view';
import { act } from 'react';
import { Text } from '@/components/Text';
import { draw } from '@/testing/draw';
import { DatePicker } from './DatePicker';
import { Picker } from './Picker';
import { Provider } from './Provider';

/**
 * Holds the handler of the latest drawing. Jest lets a hoisted mock factory use an outer variable
 * only if its name begins with "mock".
 */
let mockTurn: RMCPickerViewProps['handleSelect'];

// Wheels draw nothing before they are laid out.
jest.mock('@ant-design/react-native/es/picker-view/picker-view', () => ({
  __esModule: true,
  default: ({ columns, renderLabel, handleSelect }: RMCPickerViewProps) => {
    mockTurn = handleSelect;
    return columns.map((options, column) =>
      options.map((option, index) => <li key={option.value}>{renderLabel?.(option, index, column)}</li>),
    );
  },
}));

/**
 * Each call builds new arrays and objects, so two calls with one name give equal content but not
 * the same list.
 */
const regions = (name: string) => [
  { label: '北京', value: 2, children: [{ label: '东城区', value: 21 }] },
  { label: '上海', value: 1, children: [{ label: name, value: 11 }] },
];

test('a choice under way survives new lists, and counts once it is confirmed', async () => {
  const onChange = jest.fn();
  const picker = (name: string) => (
    <Provider>
      <Picker data={regions(name)} cols={2} value={[2, 21]} onChange={onChange}>
        {({ toggle }) => <Text onPress={toggle}>地区</Text>}
      </Picker>
    </Provider>
  );
  const { update, press, find } = draw(picker('静安区'));
  await press('地区');
  await press('上海');
  // An equal copy arrives while 上海 is picked but not confirmed; the pick must outlast it, although
  // value still says 2.
  update(picker('静安区'));
  expect(find('上海').closest('[role=radio]')?.getAttribute('aria-checked')).toBe('true');
  expect(onChange).not.toHaveBeenCalled();
  await press('确定');
  expect(onChange.mock.calls).toEqual([[[1, 11]]]);
});

test('wheels that stop together make one date, whatever lies between', async () => {
  const onChange = jest.fn();
  const { press } = draw(
    <Provider>
      <DatePicker
        value={new Date(2000, 1, 29)}
        minDate={new Date(1900, 0, 1)}
        maxDate={new Date(2027, 2, 10)}
        onChange={onChange}
      >
        {({ toggle }) => <Text onPress={toggle}>生日</Text>}
      </DatePicker>
    </Provider>,
  );
  await press('生日');
  // Both turns come before a redraw. Taken one by one, 29 February 2000 would become 28 February
  // 2001 and then 28 March; together they give 29 March.
  act(() => {
    mockTurn('2001', 0);
    mockTurn('3', 1);
  });
  await press('确定');
  expect(onChange.mock.calls).toEqual([[new Date(2001, 2, 29)]]);
});
