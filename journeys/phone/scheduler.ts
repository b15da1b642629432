import { page, soon } from './page.ts';

type Callback = (late: boolean) => unknown;
interface Task {
  callback?: Callback;
  due: number;
}

/** Milliseconds after which work of each priority may wait no longer. */
const PATIENCE = [0, 0, 250, 5000, 10000, 300000];
const SLICE = 5;

const tasks: Task[] = [];
const now = () => page.performance.now();
let sliceEnds = 0;

function run(): void {
  sliceEnds = now() + SLICE;
  while (tasks[0] && now() < sliceEnds) {
    const [task] = tasks;
    const { callback } = task;
    task.callback = undefined;
    const rest = callback?.(task.due <= now());
    if (typeof rest === 'function') task.callback = rest as Callback;
    else tasks.splice(tasks.indexOf(task), 1);
  }
  if (tasks.length > 0) soon(run);
}

/** Decides which of React's work is done first. */
export const scheduler = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_scheduleCallback(priority: number, callback: Callback): Task {
    const task = { callback, due: now() + (PATIENCE[priority] ?? 5000) };
    const place = tasks.findIndex(other => other.due > task.due);
    tasks.splice(place < 0 ? tasks.length : place, 0, task);
    if (tasks.length === 1) soon(run);
    return task;
  },
  unstable_cancelCallback(task: Task) {
    task.callback = undefined;
  },
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_shouldYield: () => now() >= sliceEnds,
  unstable_requestPaint() {},
  unstable_now: now,
};
