/*
 * Opens two sheets one after the other when a move that was seen under way comes to its end. The
 * effect reads `progress` and notes 'underWay' in the facade's `isMoving`; a later 'finished' uses
 * that mark up and opens the first sheet. The close event of the first sheet opens the second,
 * about the bills, and the button there closes it and emits `toSadadPayments`.
 */
import { ChangeDetectionStrategy, Component, effect, inject, input, output, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { MergedBankProgressFacade } from '#features/merged-bank/merged-bank-progress.facade';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

/** Congratulates a customer who has just brought everything over from the merged bank, and leads to the bills. */
@Component({
  selector: 'app-move-finished',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiButtonModule, QuiIconsModule, TranslatePipe],
  template: `
    <app-generic-hub-container
      #youAreAllSetHub
      [isBgSuccess2]="true"
      [isTopToBottom]="true"
      (close)="sadadBillsHub.openHub()"
    >
      <div class="message">
        <qui-icon icon="check-circle-fill" />
        <h2>{{ 'private.dashboard.success.title' | translate }}</h2>
        <p>{{ 'private.dashboard.success.message' | translate }}</p>
        <qui-button
          type="full"
          typeStyle="primary"
          [text]="'common.buttons.continue' | translate"
          (execute)="youAreAllSetHub.closeHub()"
        />
      </div>
    </app-generic-hub-container>

    <app-generic-hub-container
      #sadadBillsHub
      [top]="5"
      [isBgGreen]="true"
      isReadOnly
      heading="private.dashboard.tundra_activate_bills.hub_title"
    >
      <div class="message">
        <qui-icon icon="invoice-fill" />
        <p>{{ 'private.dashboard.tundra_activate_bills.hub_description_1' | translate }}</p>
        <p>{{ 'private.dashboard.tundra_activate_bills.hub_description_2' | translate }}</p>
        <qui-button
          type="full"
          typeStyle="primary"
          [text]="'private.dashboard.tundra_activate_bills.hub_button' | translate"
          (execute)="sadadBillsHub.closeHub(); toSadadPayments.emit()"
        />
      </div>
    </app-generic-hub-container>
  `,
  styles: `
    .message {
      display: grid;
      gap: var(--space-4);
      justify-items: center;
      padding-block: var(--space-4);
      text-align: center;

      .qui-icon {
        --icon-size: 3rem;

        color: var(--good-700);
      }

      qui-button {
        justify-self: stretch;
      }
    }
  `,
})
export class MoveFinishedComponent {
  /**
   * Holds the `isMoving` mark outside this component, so an instance created later with the same
   * facade still finds it.
   */
  private readonly progressFacade = inject(MergedBankProgressFacade);
  private readonly youAreAllSetHub = viewChild.required<GenericHubContainerComponent>('youAreAllSetHub');

  /** How far the move is; undefined while that is not known. */
  readonly progress = input<'underWay' | 'finished'>();
  readonly toSadadPayments = output();

  constructor() {
    effect(() => {
      // Reading the input here makes the effect run again when `progress` changes. While it is
      // undefined neither branch applies, and the mark stays as it was.
      const progress = this.progress();
      if (progress === 'underWay') this.progressFacade.isMoving = true;
      // A 'finished' without an earlier 'underWay' stops here, so a customer who was done long ago
      // is not congratulated on every visit.
      if (progress !== 'finished' || !this.progressFacade.isMoving) return;
      // The mark is used up with the first congratulation: after 'underWay', 'finished',
      // undefined, 'finished' the sheet has opened once, at the first 'finished'.
      this.progressFacade.isMoving = false;
      this.youAreAllSetHub().openHub();
    });
  }
}
