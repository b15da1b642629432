import { type PhotoSize, type PickedPhoto, readPhoto } from '@/platform/mediaLibrary';
import { uploadService } from '@/services/upload';
import { CANCELLED, failure, NO_REPLY, succeeded } from '@/utils/apiResponse';
import { inTurn } from '@/utils/inTurn';
import { Listeners } from '@/utils/listeners';
import { toasts } from '@/utils/toasts';

export interface PhotoOnItsWay {
  /** What the photo is for, where a form has several lists of photos. */
  field: object;
  /** The photo on the phone. */
  uri: string;
  /** It was not sent, and waits for `retry` or `drop`. */
  failed: boolean;
}

interface Sending extends PhotoOnItsWay {
  photo: PickedPhoto;
  size: PhotoSize;
  onStored: (path: string) => void;
  /** Told of any failure, in place of its reason. */
  failure?: string;
  call: AbortController;
}

// On a slow line more at a time would only fail together, and each takes memory while it is read.
const sendInTurn = inTurn(3);

/** The photos of a form that the studio does not hold yet: on their way, or failed. */
export class PhotoUploads {
  private photos: readonly Sending[] = [];
  private readonly listeners = new Listeners();

  readonly subscribe = this.listeners.subscribe;

  readonly underWay = (): readonly PhotoOnItsWay[] => this.photos;

  /** Whether the form can go out. If not, the member is told why. */
  ready(): boolean {
    if (this.photos.length === 0) return true;
    const sending = this.photos.some(photo => !photo.failed);
    toasts.info(sending ? '照片正在上传，请稍候' : '有照片未上传成功，请重试或删除');
    return false;
  }

  send(photo: PickedPhoto, to: Pick<Sending, 'field' | 'size' | 'onStored' | 'failure'>): void {
    const sending = { ...to, photo, uri: photo.uri, failed: false, call: new AbortController() };
    this.change([...this.photos, sending]);
    void this.upload(sending);
  }

  retry(photo: PhotoOnItsWay): void {
    const failed = this.photos.find(one => one === photo);
    if (!failed?.failed) return;
    const again = { ...failed, failed: false };
    this.replace(failed, again);
    void this.upload(again);
  }

  drop(photo: PhotoOnItsWay): void {
    const dropped = this.photos.find(one => one === photo);
    dropped?.call.abort();
    if (dropped) this.replace(dropped);
  }

  /** The form has been left, or one of its lists: nobody waits for these photos any more. */
  dropAll(field?: object): void {
    for (const photo of this.photos) if (!field || photo.field === field) this.drop(photo);
  }

  private async upload(sending: Sending): Promise<void> {
    const { photo, size, call, onStored } = sending;
    const reply = await sendInTurn(async () => (call.signal.aborted ? undefined : send(photo, size, call)));
    if (!reply || call.signal.aborted || reply.code === CANCELLED) return;
    if (succeeded(reply)) {
      this.replace(sending);
      onStored(reply.result.origin.path);
    } else {
      this.replace(sending, { ...sending, failed: true });
      toasts.fail(sending.failure ?? reply.msg);
    }
  }

  private replace(photo: Sending, next?: Sending): void {
    this.change(this.photos.flatMap(one => (one === photo ? (next ?? []) : one)));
  }

  private change(photos: readonly Sending[]): void {
    this.photos = photos;
    this.listeners.tell();
  }
}

async function send(photo: PickedPhoto, size: PhotoSize, { signal }: AbortController) {
  let base64: string | undefined;
  try {
    ({ base64 } = await readPhoto(photo, size, true));
  } catch {
    return failure(NO_REPLY, '无法读取这张照片');
  }
  return uploadService.addImage(
    // The server goes by the content: the prefix is the same for every format.
    { type: 'base64', image: `data:image/png;base64,${base64}` },
    { signal },
  );
}
