/*
 * Gathers native diagnostics, device facts and a few profile fields into one plain text of
 * labelled Chinese lines. `copyDiagnosticsText` builds that text through `buildDiagnosticsText`
 * and then hands it to the clipboard. Native and device readings that reject turn into blanks, so
 * the report still comes out, while a clipboard failure is passed on to the caller.
 */
import { API_SERVER, AppBuildNumber, AppVersion } from '@/config/config';
import { clipboard } from '@/platform/clipboard';
import { device } from '@/platform/device';
import { type NativeDiagnostics, tavikDiagnostics } from '@/platform/nativeModules';

/** What the report reads of the member's profile. */
export interface ReportedMember {
  id?: unknown;
  user_id?: unknown;
  phone?: unknown;
  mobile_phone?: unknown;
  nickname?: unknown;
  profile?: { phone?: unknown; nickname?: unknown } | null;
}

export async function getNativeDiagnostics(): Promise<NativeDiagnostics> {
  try {
    // The `await` keeps a rejection inside this `try`; returning the bare promise would let it get
    // past the `catch`. A module without the method gives `{}` too.
    return (await tavikDiagnostics.getDiagnostics?.()) ?? {};
  } catch {
    return {};
  }
}

/** Forgets the last native crash. Never fails. */
export async function clearDiagnostics(): Promise<void> {
  try {
    await tavikDiagnostics.clearLastCrash?.();
  } catch {}
}

function maskPhone(value: unknown): string {
  const phone = String(value || '');
  // Four stars replace the middle whatever its length: '12345678901' becomes '123****8901'.
  // Anything under seven characters stays whole.
  return phone.length < 7 ? phone : `${phone.slice(0, 3)}****${phone.slice(-4)}`;
}

export async function buildDiagnosticsText(user?: ReportedMember | null): Promise<string> {
  // The readings run side by side, each with its own fallback, so one rejection cannot fail the
  // others. A battery level of -1 later leaves its line blank, while 0.42 prints as 42%.
  const [native, deviceName, battery] = await Promise.all([
    getNativeDiagnostics(),
    device.name().catch(() => ''),
    device.batteryLevel().catch(() => -1),
  ]);
  const { id, user_id, phone, mobile_phone, nickname, profile } = user ?? {};
  // Takes the first truthy value: an id of 0 or '' gives way to the next one, and with none left
  // the result is ''.
  const or = (...values: unknown[]) => String(values.find(Boolean) ?? '');
  // The leading '' becomes a blank line once joined, and an empty or absent text shows as 无.
  const section = (title: string, text?: string) => ['', title, text || '无'];

  return [
    '塔维 App 诊断信息',
    `生成时间: ${native.generatedAt || new Date().toISOString()}`,
    `账号ID: ${or(id, user_id)}`,
    `手机号: ${maskPhone(phone || mobile_phone || profile?.phone)}`,
    `昵称: ${or(profile?.nickname, nickname)}`,
    '',
    '应用',
    `JS版本: ${AppVersion} (${AppBuildNumber})`,
    `原生版本: ${or(native.versionName)} (${or(native.versionCode)})`,
    `构建时间: ${or(native.buildTime)}`,
    `包名: ${or(native.packageName, device.bundleId)}`,
    `安装来源: ${or(native.installerPackageName)}`,
    `API: ${API_SERVER}`,
    ...section('上次退出前状态', native.lastExitState),
    ...section('当前生命周期', native.currentLifecycleState),
    '',
    '设备',
    `平台: ${device.platform}`,
    `系统: ${device.systemName} ${device.systemVersion}`,
    `Android: ${or(native.androidRelease)} (SDK ${or(native.androidSdk)})`,
    `厂商: ${or(native.manufacturer, device.manufacturer)}`,
    `品牌: ${or(native.brand, device.brand)}`,
    `型号: ${or(native.model, device.model)}`,
    `设备名: ${deviceName}`,
    `设备代号: ${or(native.device, device.deviceId)}`,
    `电量: ${battery < 0 ? '' : `${Math.round(battery * 100)}%`}`,
    ...section('上次原生崩溃', native.lastNativeCrash),
    ...section('上次 JS 错误', native.lastJsError),
    ...section('最近操作轨迹', native.breadcrumbs),
  ].join('\n');
}

/** The report, also put on the clipboard; rejects when it could not be copied. */
export async function copyDiagnosticsText(user?: ReportedMember | null): Promise<string> {
  const text = await buildDiagnosticsText(user);
  await clipboard.set(text);
  return text;
}
