/** How a value moves, as the app describes it. */
export interface Motion {
  type: string;
  toValue?: number;
  iterations?: number;
  frames?: number[];
  velocity?: number;
  deceleration?: number;
  stiffness?: number;
  damping?: number;
  mass?: number;
  initialVelocity?: number;
  restSpeedThreshold?: number;
  restDisplacementThreshold?: number;
  overshootClamping?: boolean;
}

/** The value after so many milliseconds, and whether it rests there. */
type Moving = (time: number) => { value: number; rests: boolean };

const FRAME = 1000 / 60;

function alongFrames(from: number, { frames = [1], toValue = 0 }: Motion): Moving {
  return time => {
    const place = Math.min(frames.length - 1, Math.floor(time / FRAME));
    return { value: from + (frames[place] ?? 1) * (toValue - from), rests: place === frames.length - 1 };
  };
}

function slowingDown(from: number, { velocity = 0, deceleration = 0.998 }: Motion): Moving {
  const after = (time: number) =>
    from + (velocity / (1 - deceleration)) * (1 - Math.exp(-(1 - deceleration) * time));
  return time => ({ value: after(time), rests: Math.abs(after(time) - after(time - FRAME)) < 0.1 });
}

function onSpring(from: number, motion: Motion): Moving {
  const { toValue = 0, stiffness = 100, damping = 10, mass = 1, initialVelocity = 0 } = motion;
  const { restSpeedThreshold = 0.001, restDisplacementThreshold = 0.001, overshootClamping } = motion;
  const zeta = damping / (2 * Math.sqrt(stiffness * mass));
  const omega = Math.sqrt(stiffness / mass);
  const way = toValue - from;
  const speed = -initialVelocity;
  function after(seconds: number): number {
    if (zeta >= 1) return toValue - Math.exp(-omega * seconds) * (way + (speed + omega * way) * seconds);
    const damped = omega * Math.sqrt(1 - zeta * zeta);
    const swing =
      ((speed + zeta * omega * way) / damped) * Math.sin(damped * seconds) + way * Math.cos(damped * seconds);
    return toValue - Math.exp(-zeta * omega * seconds) * swing;
  }
  return time => {
    const value = after(time / 1000);
    const velocity = (value - after((time - 1) / 1000)) * 1000;
    const over = overshootClamping && stiffness !== 0 && (from < toValue ? value > toValue : value < toValue);
    const still =
      time > FRAME &&
      Math.abs(velocity) <= restSpeedThreshold &&
      Math.abs(toValue - value) <= restDisplacementThreshold;
    return over || still ? { value: toValue, rests: true } : { value, rests: false };
  };
}

const WAYS: Record<string, (from: number, motion: Motion) => Moving> = {
  frames: alongFrames,
  decay: slowingDown,
  spring: onSpring,
};

export const moving = (from: number, motion: Motion): Moving =>
  (WAYS[motion.type] ?? alongFrames)(from, motion);
