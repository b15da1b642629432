import { page } from '../page.ts';
import { idle } from './strict.ts';

const nothing = async () => null;

/** The native side of the crash client: it sends what the app hands over, and has nothing of its own to add. */
export const crashReports = {
  ...idle(
    'addBreadcrumb enableNativeFramesTracking disableNativeFramesTracking pauseAppHangTracking removeContext resumeAppHangTracking setActiveSpanId setContext setCurrentScopePropagationContext setExtra setTag setUser',
  ),
  initNativeSdk: async () => true,
  initNativeReactNavigationNewFrameTracking: nothing,
  fetchModules: nothing,
  fetchNativeAppStart: nothing,
  fetchNativeDeviceContexts: nothing,
  fetchNativeFrames: nothing,
  fetchNativeFramesDelay: nothing,
  fetchNativeRelease: nothing,
  fetchNativeSdkInfo: nothing,
  getNewScreenTimeToDisplay: nothing,
  popTimeToDisplayFor: nothing,
  async captureEnvelope(base64: string) {
    const body = Uint8Array.from(page.atob(base64), sign => sign.charCodeAt(0));
    return (await page.fetch('/api/7/envelope/', { method: 'POST', body })).ok;
  },
};
