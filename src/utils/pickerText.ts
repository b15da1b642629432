interface Option {
  label: string;
  value: string | number;
  children?: Option[];
}

type Side = 'label' | 'value';

function walk(options: Option[], wanted: readonly Option[Side][], by: Side): Option[] {
  let level: Option[] | undefined = options;
  return wanted.map(part => {
    const option: Option | undefined = level?.find(one => one[by] === part);
    if (!option) throw new Error(`no option has the ${by} ${part}`);
    level = option.children;
    return option;
  });
}

/** The labels of the values chosen level by level, joined by commas. Throws when a level lacks its value. */
export const getPickerText = (options: Option[], values: readonly Option['value'][]) =>
  walk(options, values, 'value')
    .map(option => option.label)
    .join(',');

/** The values of the labels chosen level by level. Throws when a level lacks its label. */
export const getPickerValue = (options: Option[], labels: readonly string[]) =>
  walk(options, labels, 'label').map(option => option.value);
