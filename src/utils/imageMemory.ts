import { addDiagnosticBreadcrumb } from '@/diagnostics/diagnostics';
import { imageCache } from '@/platform/imageCache';

let running: Promise<void> | undefined;

const tell = (text: string) => addDiagnosticBreadcrumb(`image-memory: release ${text}`);

async function release(reason: string): Promise<void> {
  tell(`start reason=${reason}`);
  try {
    await imageCache.clearMemory();
    tell(`success reason=${reason}`);
  } catch (error) {
    tell(`failed reason=${reason} ${String(error).slice(0, 120)}`);
  }
}

/** Frees the memory that pictures hold. Never fails; a release under way is joined. */
export function releaseImageMemory(reason: string): Promise<void> {
  running ??= release(reason).finally(() => {
    running = undefined;
  });
  return running;
}

/** Returns the function that ends it. */
export const installImageMemoryWarningHandler = () =>
  imageCache.onMemoryWarning(() => void releaseImageMemory('system_memory_warning'));
