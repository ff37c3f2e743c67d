/*
 * Puts a source and a native radio button in one label, so that a tap on the row reaches the
 * input. The component keeps no state: whether it is chosen comes from the parent, and a click
 * goes out as `chosen` with its DOM event. Outputs call their listeners synchronously, so the
 * parent can still prevent that event, and the browser then puts the radio back as it was.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { PaymentSource } from './paying-account';
import { PaymentSourceComponent } from './payment-source.component';

/** One of the accounts and cards to choose from, with its radio button. */
@Component({
  selector: 'app-source-option',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PaymentSourceComponent, TranslatePipe],
  template: `
    <label>
      <input type="radio" [name]="group()" [checked]="isChosen()" (click)="chosen.emit($event)" />
      <span class="content">
        <app-payment-source [source]="source()" />
        @if (isTooLow()) {
          &ngsp;<span class="too-low">{{ 'components.payingAccount.tooLow' | translate }}</span>
        }
      </span>
    </label>
  `,
  styles: `
    :host {
      display: block;
    }

    label {
      display: flex;
      gap: var(--space-3);
      align-items: center;
      min-block-size: var(--tap);
      padding: var(--space-3) var(--space-4);
      border: 1px solid var(--sand-200);
      border-radius: var(--radius-m);
      background: var(--sand-0);
      text-align: start;
      cursor: pointer;

      &:has(:checked) {
        border-color: var(--sea-700);
        background: var(--sea-50);
      }
    }

    input {
      flex: none;
      inline-size: var(--space-5);
      block-size: var(--space-5);
      margin: 0;
      accent-color: var(--sea-900);
    }

    .content {
      display: grid;
      flex: 1;
      min-inline-size: 0;
    }

    .too-low {
      color: var(--bad-700);
      font-size: var(--text-s);
    }
  `,
})
export class SourceOptionComponent {
  readonly source = input.required<PaymentSource>();
  /**
   * Angular writes `checked` only when this value changes. A parent that turns a tap down must
   * therefore prevent the event, or the radio stays checked while this is still false.
   */
  readonly isChosen = input.required<boolean>();
  /** The name that its alternatives share. */
  readonly group = input('account');
  /**
   * Adds the warning and nothing more: the radio can still be tapped, and refusing is up to the
   * parent.
   */
  readonly isTooLow = input(false);

  /** The tap, which can still be prevented from choosing. */
  readonly chosen = output<Event>();
}
