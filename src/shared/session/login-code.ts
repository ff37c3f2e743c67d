import { Subscription } from 'rxjs';

import { countdown } from '#core/records/countdown';
import { FacadeStore } from '#core/records/response-store';

/** The login code that was sent last: whose it is, and how long another one must wait. */
export class LoginCode {
  readonly secondsLeft = new FacadeStore<number>();
  private owner = '';
  private ticking = Subscription.EMPTY;

  /** Whether a code is on its way that nobody has used yet. */
  get isWaiting(): boolean {
    return !!this.secondsLeft.value;
  }

  start(seconds: number): void {
    this.ticking.unsubscribe();
    this.ticking = countdown(seconds).subscribe((left) => this.secondsLeft.set(left));
  }

  /** One customer's code does not count for another. */
  changeOwner(owner: string): void {
    if (owner !== this.owner) this.forget();
    this.owner = owner;
  }

  forget(): void {
    this.ticking.unsubscribe();
    this.secondsLeft.clear();
  }
}
