/*
 * Shows the account activated last and decides where the customer goes from there. As long as
 * accounts are waiting, the main button activates the next one; after that it saves that the
 * accounts are done and leaves, to the virtual card if that step is enabled. The second button
 * saves and goes back in either case, and the receipt can be shared without leaving.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { filter, map } from 'rxjs';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { sharedFile } from '#shared/files/shared-file';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { pageAction } from '#shared/page/page-action';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { LoginFacade } from '#shared/session/login.facade';

import { privateTundraActivateVirtualCard } from '../../merged-bank.flow-names';
import { mergedBankOptions } from '../../merged-bank.options';
import { accountRows } from '../../questions/pages/account-rows';
import { MERGED_BANK_TEXTS, QUESTION_TEXTS } from '../../questions/question-texts';
import { TundraActivateAccountFacade } from '../tundra-activate-account.facade';

/** The account that has just become active, and the way to the next one or to the card. */
@Component({
  selector: 'app-activate-account-summary-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, TranslatePipe],
  providers: [MERGED_BANK_TEXTS],
  template: `
    <app-generic-result-page
      title="private.tundraActivateAccount.activatedAccount.account_activated"
      desc="private.tundraActivateAccount.activatedAccount.account_details"
      [rows]="rows()"
      [cancelText]="mainText()"
      actionTest="leave"
      [actionText]="hasMore() || tundraCardsStepEnabled ? 'common.buttons.done' : undefined"
      (action)="leave.run('back')"
      (done)="toConfigureCard()"
    >
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="tertiary"
          data-test="share"
          [disabled]="receipt.isSharing()"
          [text]="'components.receipt.share' | translate"
          (execute)="receipt.share()"
        />
      </ng-template>
    </app-generic-result-page>
  `,
})
export class TundraActivateAccountSummaryViewComponent {
  private readonly facade = inject(TundraActivateAccountFacade);
  private readonly texts = inject(QUESTION_TEXTS);
  private readonly fullName = inject(LoginFacade).userDataResponse.value?.fullName;
  private readonly activation = pageAction(() => this.facade.activateAccount());

  /**
   * Read once when the page is created; the labels and toConfigureCard rely on the same value.
   */
  protected readonly tundraCardsStepEnabled = inject(MenuOptionsFacade).getEnabledFeatures(
    mergedBankOptions,
    MenuOptionIds.Dashboard.Tundra.ActivateCard,
  );
  /**
   * Decides the label of the main button as well as what it does, so mainText and toConfigureCard
   * have to test it in the same order.
   */
  protected readonly hasMore = computed(() => this.facade.tundraAccountAndPurposeForm.length > 0);
  protected readonly rows = computed(() =>
    accountRows(
      this.texts,
      this.fullName,
      this.facade.lastActivatedAccount?.accountNumber,
      this.facade.lastActivatedAccount?.iban,
    ),
  );
  /**
   * With accounts left the card step plays no part. With none left and no card step the main
   * button itself goes back, which is why the template then gives the second button no text.
   */
  protected readonly mainText = computed(() => {
    if (this.hasMore()) return 'private.tundraActivateAccount.activatedAccount.activate_another_account';
    return this.tundraCardsStepEnabled
      ? 'private.tundraActivateAccount.activatedAccount.go_to_overview'
      : 'common.buttons.done';
  });
  /**
   * Passed as a function, so that creating the page does not itself ask for the PDF.
   */
  protected readonly receipt = sharedFile(() => this.facade.getAccountPdf(), 'tundra-account-activation-receipt.pdf');
  /**
   * A falsy answer from saveAccountsDone is filtered out, so no event follows and the customer
   * stays here. Otherwise the name given to run becomes the event, and next hands it on unchanged.
   */
  protected readonly leave = pageAction(
    (name: 'back' | 'tundraActivateVirtualCard') =>
      this.facade.saveAccountsDone().pipe(
        filter(Boolean),
        map(() => ({ name })),
      ),
    { flow: privateTundraActivateVirtualCard, next: (event) => event },
  );

  /**
   * Nothing is saved as done while accounts remain; that waits for leave.
   */
  protected toConfigureCard(): void {
    if (this.hasMore()) this.activation.run();
    else this.leave.run(this.tundraCardsStepEnabled ? privateTundraActivateVirtualCard.flowName : FlowEvents.Back);
  }
}
