import { ChangeDetectionStrategy, Component, input, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';

/** Says why an order can't go on. */
@Component({
  selector: 'app-insufficient-funds',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericInfoModalComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-info-modal
      #info
      iconType="alert"
      [title]="'private.newDebitCard.insufficientFunds.title' | translate"
      [subtitle]="text() | translate"
    >
      <ng-template #buttonsTemplate>
        <qui-button
          type="full"
          typeStyle="primary"
          [text]="'private.newDebitCard.insufficientFunds.buttons.ok' | translate"
          (execute)="info.close()"
        />
      </ng-template>
    </app-generic-info-modal>
  `,
})
export class InsufficientFundsComponent {
  private readonly modal = viewChild.required(GenericInfoModalComponent);

  readonly text = input('private.newDebitCard.insufficientFunds.subtitle');

  open(): void {
    this.modal().open();
  }
}
