import { lazy, type ReactNode, Suspense, useEffect, useState } from 'react';
import { useLatest } from '@/utils/latest';
import { openUpdateGate } from './gate';
import type { UpdateActions } from './memberActions';
import { type AppUpdateState, hiddenAppUpdateState } from './state';

const AppUpdateDialog = lazy(() => import('./AppUpdateDialog'));

interface Props {
  children: ReactNode;
  /** Called once, when the first check has ended: whether a required update is on screen. */
  onInitialCheckSettled?: (required: boolean) => void;
}

/** Keeps the app's build current: draws the app and, over it, the update that there is. */
export function AppUpdateGate({ children, onInitialCheckSettled }: Props) {
  const [state, setState] = useState<AppUpdateState>(hiddenAppUpdateState);
  const [actions, setActions] = useState<UpdateActions>();
  const onSettled = useLatest(onInitialCheckSettled);

  useEffect(() => {
    const gate = openUpdateGate({
      onState: setState,
      onInitialCheckSettled: required => onSettled.current?.(required),
    });
    setActions(gate.actions);
    return gate.end;
  }, [onSettled]);

  const visible = state.type !== 'HIDDEN';
  return (
    <>
      {children}
      {visible && actions && (
        <Suspense fallback={null}>
          <AppUpdateDialog state={state} actions={actions} />
        </Suspense>
      )}
    </>
  );
}
