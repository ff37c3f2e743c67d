const topSpeed = 30; // entries a second
const braking = 8; // entries a second, each second

/** The speed of a wheel in entries a second, from that of the finger in pixels a millisecond; upwards turns it on. */
export function wheelSpeed(velocityY: number, itemHeight: number): number {
  return Math.max(-topSpeed, Math.min(topSpeed, (-velocityY * 1000) / itemHeight));
}

/** Where a wheel let go at that speed comes to rest, and after how many seconds. */
export function fling(position: number, speed: number): { target: number; seconds: number } {
  return {
    target: Math.round(position + (speed * Math.abs(speed)) / (2 * braking)),
    seconds: Math.abs(speed) / braking,
  };
}

/** The seconds that a turn over that many entries takes. */
export function turnSeconds(entries: number): number {
  return Math.sqrt(Math.abs(entries) / braking);
}

/** Moves a number from one value to another frame by frame, fast at first; answers how to stop it. */
export function animate(
  from: number,
  to: number,
  seconds: number,
  step: (position: number) => void,
  done: () => void,
): () => void {
  let frame = 0;
  let start: number | undefined;
  const next = (now: number) => {
    start ??= now;
    const elapsed = (now - start) / 1000 / seconds;
    if (elapsed < 1) {
      step(from + easeOutQuart(elapsed) * (to - from));
      frame = requestAnimationFrame(next);
    } else {
      step(to);
      done();
    }
  };
  if (from === to || !seconds || matchMedia('(prefers-reduced-motion: reduce)').matches) {
    step(to);
    done();
  } else {
    frame = requestAnimationFrame(next);
  }
  return () => cancelAnimationFrame(frame);
}

function easeOutQuart(part: number): number {
  return 1 - (1 - part) ** 4;
}
