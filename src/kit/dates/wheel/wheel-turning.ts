import { animate } from './wheel-motion';

/** Where a wheel stands and how it gets elsewhere. It knows positions, not values, and goes round without an end. */
export class WheelTurning {
  position = 0;
  private cancel?: () => void;

  constructor(
    private readonly getLength: () => number,
    private readonly draw: (position: number) => void,
  ) {}

  get isMoving(): boolean {
    return !!this.cancel;
  }

  turn(target: number): void {
    this.position = this.wrap(target);
    this.draw(this.position);
  }

  /** A turn that is stopped never tells that it is done. */
  animateTo(target: number, seconds: number, done?: () => void): void {
    this.stop();
    let isRunning = true;
    const cancel = animate(
      this.position,
      target,
      seconds,
      (position) => this.turn(position),
      () => {
        isRunning = false;
        this.cancel = undefined;
        done?.();
      },
    );
    if (isRunning) this.cancel = cancel;
  }

  stop(): void {
    this.cancel?.();
    this.cancel = undefined;
  }

  /** The same entry where it lies the fewest turns away. */
  nearest(target: number): number {
    const length = this.getLength();
    return target + Math.round((this.position - target) / length) * length;
  }

  wrap(position: number): number {
    const length = this.getLength();
    return ((position % length) + length) % length;
  }
}
