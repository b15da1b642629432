import decimal, { type DecimalClass, toFixed } from '@rc-component/mini-decimal';

/** Null is an empty field; in string mode the others are decimal texts. */
export type StepperValue = number | string | null;

export interface Rules {
  min?: number | string;
  max?: number | string;
  /** Decimal places. */
  digits?: number;
  stringMode?: boolean;
}

const round = (value: DecimalClass, digits: number | undefined) =>
  digits === undefined ? value.toString() : toFixed(value.toString(), '.', digits);

/** What the stepper makes of a number; nothing of what is none. */
export function allowed(candidate: number | string, rules: Rules): number | string | undefined {
  const { min, max, digits, stringMode } = rules;
  let value = decimal(candidate);
  if (value.isInvalidate()) return undefined;
  if (min !== undefined && value.lessEquals(decimal(min))) value = decimal(min);
  if (max !== undefined && decimal(max).lessEquals(value)) value = decimal(max);
  value = decimal(round(value, digits));
  return stringMode ? value.toString() : value.toNumber();
}

export const stepped = (value: StepperValue, step: number | string, direction: 1 | -1): string => {
  const by = decimal(step);
  return decimal(value ?? 0)
    .add((direction === 1 ? by : by.negate()).toString())
    .toString();
};

/** Whether there is room beyond the value on that side. */
export function canStep(value: StepperValue, { min, max }: Rules, direction: 1 | -1): boolean {
  const bound = direction === 1 ? max : min;
  if (value === null || bound === undefined) return true;
  return direction === 1
    ? !decimal(bound).lessEquals(decimal(value))
    : !decimal(value).lessEquals(decimal(bound));
}

/** As the field shows it while nobody types. */
export const shownValue = (value: StepperValue, digits?: number): string =>
  value === null ? '' : round(decimal(value), digits);
