/*
 * Shows the selected card above two PIN fields that belong to one form model. When the page emits
 * `next`, the action gives the PIN to the facade, and its success leads to the step `success`.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { QuiPasswordFieldModule } from '#kit/forms/password-field/password-field.component';
import { CardSummaryComponent } from '#shared/cards/card-summary.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { PinPairFormModel } from '../../pin-pair-form.model';
import { AssignPinFacade } from '../assign-pin.facade';

/** The new PIN, twice. */
@Component({
  selector: 'app-assign-pin-main',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardSummaryComponent, PageComponent, QuiPasswordFieldModule],
  template: `
    <app-page
      heading="private.assignPin.mainView.title"
      lead="private.assignPin.mainView.subtitle"
      nextText="private.assignPin.mainView.title"
      [form]="form"
      (next)="change.run()"
    >
      <app-card-summary [card]="card" />
      <qui-password-field inputMode="numeric" autocomplete="off" [model]="form.pin" />
      <qui-password-field inputMode="numeric" autocomplete="off" [model]="form.reenterPin" />
    </app-page>
  `,
})
export class AssignPinMainComponent {
  private readonly facade = inject(AssignPinFacade);

  protected readonly card = this.facade.selectedCard;
  /**
   * The page compares nothing itself: it gives the model the text for a mismatch, and gives the
   * form to `app-page`.
   */
  protected readonly form = new PinPairFormModel({
    label: 'private.assignPin.mainView.labels.newPin',
    reenterLabel: 'private.assignPin.mainView.labels.reenterNewPin',
    placeholder: 'private.assignPin.mainView.placeholder.fourDigits',
    mismatch: 'private.assignPin.mainView.errorMessages.pinNotMatch',
  });
  /**
   * The PIN is read when the action runs, not when this field is set up, so what was typed last is
   * sent. Only `pin` goes to the facade.
   */
  protected readonly change = pageAction(() => this.facade.changePin(this.form.pin.value), {
    next: 'success',
  });
}
