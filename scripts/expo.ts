import { type ChildProcess, spawn } from 'node:child_process';

/** Starts the bundler's command line, quiet towards the outside. */
export function expo(args: string[], settings: Record<string, string> = {}): ChildProcess {
  return spawn(process.execPath, ['node_modules/expo/bin/cli', ...args], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', ...settings },
  });
}

export const ended = (child: ChildProcess) =>
  new Promise<void>((done, fail) => {
    child.once('exit', code => (code === 0 ? done() : fail(new Error(`the command ended with ${code}`))));
  });
