import { useCallback, useState } from 'react';
import { useLatestLoad } from '@/utils/latest';
import type { AppointmentClientContext } from '../shared/api/records';
import { normalizeAppointmentClientContext, responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import type { MemberState } from './sessionView';

type Read = { status: 'loading' | 'failed' | 'done'; context?: AppointmentClientContext | null };

function memberState({ status, context }: Read): MemberState {
  if (context?.currentMember?.userId) return 'ready';
  return status === 'done' ? 'missing' : status;
}

/** The member as the store knows them. */
export function useMemberContext(storeId: string, loggedIn: boolean) {
  const latest = useLatestLoad();
  const [read, setRead] = useState<Read>({ status: 'loading' });

  const load = useCallback(async () => {
    if (!loggedIn) return;
    if (!storeId) return setRead({ status: 'done' });
    const signal = latest.start();
    setRead(({ context }) => ({ status: 'loading', context }));
    const { code, result } = await appointmentService
      .context({ storeId }, { signal })
      .catch(() => ({ code: undefined, result: null }));
    if (signal.aborted) return;
    setRead(
      responseOk(code)
        ? { status: 'done', context: normalizeAppointmentClientContext(result) }
        : { status: 'failed' },
    );
  }, [latest, storeId, loggedIn]);

  return {
    context: read.context ?? undefined,
    member: loggedIn ? memberState(read) : 'guest',
    load,
  };
}
