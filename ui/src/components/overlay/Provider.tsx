import type { ReactNode } from 'react';
import { Modal } from './Modal';
import { Notification } from './Notification';
import { PortalHost } from './Portal';
import { Toast } from './Toast';

/** Gives popups their place, and the calls of modals, notifications and toasts someone to speak to. */
export const Provider = ({ children }: { children?: ReactNode }) => (
  <>
    {children}
    <PortalHost />
    <Toast />
    <Notification />
    <Modal />
  </>
);
