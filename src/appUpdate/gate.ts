/*
 * Ties one session to the checks, the package delivery and the member's actions, and decides when
 * a check runs. A stored required update is restored first; only then is the network watched, and
 * its first usable state starts a check. A return to the app can also end a wait for the install
 * permission. Ending the gate runs each collected clean-up once, and the emptied list tells a late
 * restore not to subscribe any more.
 */
import { appState } from '@/platform/appState';
import { installedApp } from '@/platform/installedApp';
import { reachability } from '@/platform/reachability';
import type { NetworkState } from '@/platform/reachability.types';
import { createActions, type UpdateActions } from './memberActions';
import { PackageDelivery } from './packageDelivery';
import { type SessionEvents, UpdateSession } from './session';
import { UpdateChecks } from './updateChecks';

/**
 * If the network is still unknown by then, the first check is settled as not required, so that the
 * caller is not kept waiting.
 */
const NETWORK_WAIT = 2500;
const CHECK_SPACING = 30_000;
/**
 * Six hours, counted from the last fetch.
 */
const RETURN_SPACING = 21_600_000;

/** Looks for updates now, when the network returns and when the app does after a long time, until it is ended. */
export function openUpdateGate(events: SessionEvents): { actions: UpdateActions; end(): void } {
  const session = new UpdateSession(events);
  const delivery = new PackageDelivery(session);
  const checks = new UpdateChecks(session, delivery);
  const ends: (() => void)[] = [() => session.end()];
  const gate = {
    actions: createActions(session, delivery),
    end: () => {
      for (const end of ends.splice(0)) end();
    },
  };
  if (!session.config.enabled) {
    session.settleInitialCheck(false);
    return gate;
  }

  let networkKnown = false;
  const timer = setTimeout(() => {
    if (!networkKnown) session.settleInitialCheck(false);
  }, NETWORK_WAIT);

  const isUsable = ({ connected, internetReachable }: NetworkState) =>
    connected && (internetReachable || session.config.allowInsecureTestingUrl);

  const onNetwork = (network: NetworkState) => {
    const { connected, internetReachable } = network;
    if (connected !== null && internetReachable !== null) networkKnown = true;
    // A null means not known yet: only a plain false settles the first check as not required here.
    if (isUsable(network)) {
      if (Date.now() - checks.lastFetch >= CHECK_SPACING) void checks.runUpdateCheck();
    } else if (connected === false || internetReachable === false) {
      session.settleInitialCheck(false);
    }
  };

  const onReturn = async () => {
    if (session.state.type === 'WAITING_FOR_PERMISSION') {
      const allowed = await installedApp.packages?.canRequestPackageInstalls().catch(() => false);
      // Read anew after the wait, as the state may have moved on meanwhile; the download id comes
      // from the state that still waits.
      const { state } = session;
      if (allowed && state.type === 'WAITING_FOR_PERMISSION') {
        session.show({ type: 'READY_TO_INSTALL', downloadId: state.downloadId });
      }
    }
    if (Date.now() - checks.lastFetch < RETURN_SPACING) return;
    const network = await reachability.fetch().catch(() => undefined);
    if (network && isUsable(network)) await checks.runUpdateCheck();
  };

  const watchNetwork = () => {
    if (ends.length > 0) ends.push(reachability.subscribe(onNetwork));
  };
  ends.push(
    () => clearTimeout(timer),
    appState.subscribe(active => active && void onReturn()),
  );
  // A store that can't be read must not keep a newer required update from being found.
  checks.restoreRequiredUpdate().then(watchNetwork, watchNetwork);
  return gate;
}
