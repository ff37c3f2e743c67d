/*
 * A modal with an alert icon, a reason and one button that closes it. The parent opens it through
 * `open()` and may replace either the whole set of texts or only the reason. It reports nothing
 * back when closed.
 */
import { ChangeDetectionStrategy, Component, input, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';

import { newCardTexts } from './order-texts';

/** Says why an order can't go on. */
@Component({
  selector: 'app-insufficient-funds',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericInfoModalComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-info-modal
      #info
      iconType="alert"
      [title]="texts().title | translate"
      [subtitle]="text() ?? texts().subtitle | translate"
    >
      <ng-template #buttonsTemplate>
        <qui-button type="full" typeStyle="primary" [text]="texts().ok | translate" (execute)="info.close()" />
      </ng-template>
    </app-generic-info-modal>
  `,
})
export class InsufficientFundsComponent {
  private readonly modal = viewChild.required(GenericInfoModalComponent);

  /**
   * Defaults to the wording of a new card order; another order can pass its own set of the same
   * shape.
   */
  readonly texts = input(newCardTexts.funds);
  /** In place of the rule for a plastic card. */
  readonly text = input<string>();

  /**
   * Callable only once the view exists, since a required view child throws when read earlier. A
   * value in `text` goes through the translate pipe like the default it replaces, so it should be
   * a translation key.
   */
  open(): void {
    this.modal().open();
  }
}
