/*
 * Shows the state of a `QuoteTimer` that its parent owns. While seconds are left it counts them
 * down, and from 9 on in the warning colour. At 0 a refresh button takes their place, and a price
 * without an end shows nothing at all.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import type { QuoteTimer } from './quote-timer';

/** The seconds that a quoted price has left, and then the way to a new one. */
@Component({
  selector: 'app-quote-validity',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiIconsModule, TranslatePipe],
  template: `
    @if (timer().isOver()) {
      <qui-button
        type="compact"
        typeStyle="tertiary"
        leftIcon="refresh"
        data-test="trade-refresh"
        [text]="'private.sellGold.sellGoldAmount.refreshRate' | translate"
        (execute)="refresh.emit()"
      />
    } @else if (timer().secondsLeft(); as seconds) {
      <p role="timer" [class.ending]="seconds < 10">
        <qui-icon icon="timer" />
        {{ 'private.sellGold.sellGoldAmount.valid' | translate }}
        {{ 'components.quote.seconds' | translate: { seconds } }}
      </p>
    }
  `,
  styles: `
    :host {
      display: flex;
      justify-content: center;
    }

    p {
      display: flex;
      gap: var(--space-2);
      align-items: center;
      min-block-size: var(--tap);
      color: var(--ink-600);
      font-size: var(--text-s);
      font-variant-numeric: tabular-nums;
    }

    .ending {
      color: var(--bad-700);
    }
  `,
})
export class QuoteValidityComponent {
  /**
   * The parent starts this timer. The input stays the same object while its signals change, and
   * reading them in the template is what redraws the view under `OnPush`.
   */
  readonly timer = input.required<QuoteTimer>();
  /**
   * Only asks for a new quote. The button stays until the parent starts the timer again.
   */
  readonly refresh = output();
}
