/*
 * Shows what may still be sent today in a sheet and lets the customer replace the amount with one
 * up to that. `open` fills the field before the sheet appears, and `accept` writes the result to
 * the `amount` model and closes the sheet. It doesn't lead on to a payee itself.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, model, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { Amount } from '#api/records/common/amount';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { amountOf } from '#shared/money/money';
import { MoneyPipe } from '#shared/wording/wording.pipes';

/** The amount is more than may still be sent today: the customer can go on with less. */
@Component({
  selector: 'app-daily-limit-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, MoneyPipe, QuiButtonModule, QuiNumberFieldModule, TranslatePipe],
  host: { hidden: '' },
  template: `
    <app-generic-hub-container heading="private.transfers.dailyLimit.title">
      @if (hub().isOpen()) {
        <div class="sheet">
          @if (available()?.value) {
            <p>{{ 'private.transfers.dailyLimit.text' | translate: { amount: available() | money } }}</p>
            <qui-number-field thousandSeparator data-test="available-today" [model]="availableToday" />
            <qui-button
              type="full"
              typeStyle="primary"
              [text]="'common.buttons.continue' | translate"
              [disabled]="!availableToday.getValid()"
              (execute)="accept()"
            />
          } @else {
            <p>{{ 'private.transfers.dailyLimit.usedUp' | translate }}</p>
          }
        </div>
      }
    </app-generic-hub-container>
  `,
  styleUrl: '../../sheet.scss',
})
export class DailyLimitHubComponent {
  protected readonly hub = viewChild.required(GenericHubContainerComponent);

  readonly amount = model.required<Amount | undefined>();

  /**
   * Undefined or a value of 0 makes the sheet say that the limit is used up, without a field or
   * button.
   */
  protected readonly available = signal<Amount | undefined>(undefined);
  /**
   * The lower bound is fixed here; the upper one changes with the limit and is set in `open`.
   */
  protected readonly availableToday = new QuiNumberFieldModel({
    label: translated('private.transfers.dailyLimit.available'),
    decimals: 2,
    validators: [QuiValidators.required, QuiValidators.greaterThan(0)],
  });

  constructor() {
    inject(DestroyRef).onDestroy(() => this.availableToday.dispose());
  }

  /**
   * With 300 available the field starts at 300 and takes 300 as its maximum, so continuing
   * unchanged sends the most that is possible. Each opening overwrites what was typed before.
   */
  open(available?: Amount): void {
    this.available.set(available);
    this.availableToday.maxNumber = available?.value;
    this.availableToday.value = available?.value;
    this.availableToday.showErrorsInView();
    this.hub().openHub();
  }

  /**
   * The new amount keeps the currency of the limit: 250 typed against a limit in SAR becomes 250
   * SAR. The fallback to 0 satisfies the type, as the button is disabled while the required field
   * is invalid.
   */
  protected accept(): void {
    this.amount.set(amountOf(this.availableToday.value ?? 0, this.available()?.currency));
    this.hub().closeHub();
  }
}
