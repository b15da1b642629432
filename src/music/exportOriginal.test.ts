/*
 * Checks how file names are made fit for saving and how an original file travels from the grant to
 * the phone's save panel. Files live in memory and the native export is replaced, so each test can
 * see what was handed over and what stayed behind. The setup runs anew before each test of the
 * group, because tests change the grant and the stored files.
 */
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { tavikMusicExport } from '@/platform/nativeModules';
import { systemAlert } from '@/platform/systemAlert';
import { memoryFiles } from '@/testing/memoryFiles';
import { downloadMusicOriginal, exportFileName } from './exportOriginal';
import { musicService } from './musicService';

jest.mock('@/platform/systemAlert', () => ({ systemAlert: jest.fn() }));

// Both limits count the ending: 176 letters and ".wav" make 180 characters, while 76 Chinese
// letters of three bytes and ".wav" make 232 bytes, below 255. Leading dots become a single
// underscore.
test.each([
  ['a long name', `${'a'.repeat(300)}.wav`, `${'a'.repeat(176)}.wav`],
  ['a name for a folder', '..a/b:c?.mp3', '_a_b_c_.mp3'],
  ['no name', undefined, 'music.mp3'],
  ['a long Chinese name', `${'长'.repeat(300)}.wav`, `${'长'.repeat(76)}.wav`],
])('%s becomes one that can be saved', (_, name, saved) => expect(exportFileName(name)).toBe(saved));

describe('on a phone that can save to a folder', () => {
  // The size equals the five bytes of 'music', so the check for a whole file passes.
  const grant = { url: 'https://files/1.mp3', expires_at: Number.MAX_VALUE, filename: 'a.mp3', size: 5 };
  let phone: ReturnType<typeof memoryFiles>;
  let saved: string | undefined;

  beforeEach(() => {
    phone = memoryFiles();
    saved = undefined;
    // Overwrites the methods on the shared object, which the code under test has imported too.
    Object.assign(files, phone.files);
    device.platform = 'android';
    // Both functions must be there, or the download would go to the browser instead.
    Object.assign(tavikMusicExport, {
      saveFile: async (path: string) => {
        // Read at the moment of handing over, since the folder is removed right afterwards.
        saved = await phone.files.readText(path);
        return 'content://a';
      },
      openFile: async () => undefined,
    });
    jest.spyOn(musicService, 'exportOriginal').mockResolvedValue(grant);
  });

  test('the member gets the whole file, and the app keeps nothing of it', async () => {
    const told: string[] = [];
    await downloadMusicOriginal('1', { onStatus: text => told.push(text) });
    expect(saved).toBe('music');
    expect(phone.stored.size).toBe(0);
    expect(told).toEqual([
      '正在准备原文件…',
      '正在下载原文件',
      '正在下载原文件 40%',
      '请在系统面板中选择保存位置',
    ]);
    expect(systemAlert).toHaveBeenCalledWith('文件已保存', expect.any(String), expect.any(Array));
  });

  // Each case spoils one field of a good grant. The first two fail before a folder is made, the
  // third only after the download, when five written bytes don't match six.
  test.each([
    ['an address that has ended', { expires_at: 1 }, '下载地址已失效，请重试'],
    ['an address of another kind', { url: 'file:///etc/passwd' }, '下载地址已失效，请重试'],
    ['a part of the file', { size: 6 }, '原文件未下载完整，请重试'],
  ])('%s is refused', async (_, wrong, message) => {
    jest.spyOn(musicService, 'exportOriginal').mockResolvedValue({ ...grant, ...wrong });
    await expect(downloadMusicOriginal('1')).rejects.toThrow(message);
    expect([saved, phone.stored.size]).toEqual([undefined, 0]);
  });

  test('a cancelled download is not handed over', async () => {
    const leaving = new AbortController();
    // Aborts in the middle of the download, so the check that follows it throws before the save
    // panel is reached.
    phone.served.during = async () => leaving.abort();
    await expect(downloadMusicOriginal('1', { signal: leaving.signal })).rejects.toThrow('已取消下载');
    expect([saved, phone.stored.size]).toEqual([undefined, 0]);
  });
});
