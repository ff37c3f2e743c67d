/*
 * Wraps the generic info modal with an alert icon and one button; the parent supplies three
 * translation keys and calls open, while the button or a click on the backdrop closes it.
 */
import { ChangeDetectionStrategy, Component, input, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';

import { GenericInfoModalComponent } from '../results/generic-info-modal.component';

/** Says that the chosen account cannot pay. Its texts are keys. */
@Component({
  selector: 'app-no-funds',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericInfoModalComponent, QuiButtonModule, TranslatePipe],
  host: { hidden: '' },
  template: `
    <app-generic-info-modal
      iconType="alert"
      [closeOnBackdropClicked]="true"
      [title]="heading() | translate"
      [subtitle]="text() | translate"
    >
      <ng-template #buttonsTemplate>
        <qui-button type="full" typeStyle="primary" [text]="buttonText() | translate" (execute)="modal().close()" />
      </ng-template>
    </app-generic-info-modal>
  `,
})
export class NoFundsComponent {
  /**
   * Required, so reading it before the view exists throws; open must therefore not be called from
   * a parent's constructor.
   */
  protected readonly modal = viewChild.required(GenericInfoModalComponent);

  readonly heading = input.required<string>();
  readonly text = input.required<string>();
  readonly buttonText = input.required<string>();

  open(): void {
    this.modal().open();
  }
}
