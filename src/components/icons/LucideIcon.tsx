import type { LucideProps } from 'lucide-react-native';
import Circle from 'lucide-react-native/icons/circle';
import { icons } from './iconTable';

export type IconName = keyof typeof icons;

/** The line icon of that name; a circle where a name from outside the code is unknown. */
export function LucideIcon({ name, ...props }: LucideProps & { name?: IconName }) {
  const Icon = (name && icons[name]) || Circle;
  return <Icon {...props} />;
}
