const start = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate());

/** The day itself, or the nearest that may be chosen. */
export function dayWithin(day: Date, min: Date, max: Date): Date {
  if (day > max) return start(max);
  return day < min ? start(min) : day;
}

/** What wheels stand at that show year, month and day: in a shorter month the day is its last. */
export function dayOfWheels(wheels: (string | number)[]): Date {
  const [year = 0, month = 1, day = 1] = wheels.map(Number);
  return new Date(year, month - 1, Math.min(day, new Date(year, month, 0).getDate()));
}
