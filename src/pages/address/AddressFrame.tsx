import type { ComponentProps } from 'react';
import { noHeader } from '@/components/header/NavHeader';
import { ScreenFrame } from '@/components/ScreenFrame';

/** The routes of the address book, and their twins in the checkout, which show no header. */
export type AddressFamily = 'user/address' | 'address';

export const AddressFrame = ({
  family,
  ...frame
}: ComponentProps<typeof ScreenFrame> & { family: AddressFamily }) => (
  <ScreenFrame header={family === 'address' ? noHeader : undefined} {...frame} />
);
