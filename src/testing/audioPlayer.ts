import type { Playable } from '@/platform/audioDevice.types';
import { AudioQueue } from '@/platform/audioQueue';
import { FakeDevice } from './fakeDevice';

/** In the place of `@/platform/audioPlayer`: what sounds can be read from `device`. */
export const device = new FakeDevice();
export const prepareAudio = async () => undefined;
export const createAudioQueue = <Track extends Playable>() => new AudioQueue<Track>(device);
