/*
 * Leads the customer through viewing, sharing, deleting and activating a standing order. Opening
 * one first stores it as the selected order, which the later steps read. An active order goes
 * straight to the sheet, while an inactive one waits for a check whether its beneficiary must be
 * activated first; if so, a question appears in place of the sheet. Deletion passes through a
 * question of its own and ends at a confirmation step, and both kinds of activation leave for
 * flows of the merged bank.
 */
import { ChangeDetectionStrategy, Component, computed, DestroyRef, inject, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { type StandingOrders, StandingOrdersCancel } from '#api/records/transfers/standing-orders';
import { answered } from '#core/records/load-into';
import {
  privateTundraActivateBeneficiaries,
  privateTundraActivateStandingOrders,
} from '#features/merged-bank/merged-bank.flow-names';
import { mergedBankOptions } from '#features/merged-bank/merged-bank.options';
import { TundraActivateBeneficiariesFacade } from '#features/merged-bank/tundra-activate-beneficiaries.facade';
import { TundraStandingOrdersFacade } from '#features/merged-bank/tundra-standing-orders.facade';
import { CancelTransferFacade } from '#features/transfers/cancel-transfer.facade';
import { accountName } from '#shared/accounts/account-row';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { sharedFile } from '#shared/files/shared-file';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { pageAction } from '#shared/page/page-action';
import { QuestionComponent } from '#shared/results/question.component';
import { SheetBarComponent } from '#shared/transactions/sheet-bar.component';
import { SlidesComponent } from '#shared/transactions/slides.component';

import { privateAccounts } from '../../../accounts.flow-names';
import { StandingOrdersFacade } from '../../../standing-orders.facade';
import { ShownAccount } from '../shown-account';
import { TransactionList } from '../transaction-list';
import { StandingOrderDetailsComponent } from './standing-order-details.component';

/** One standing order in a sheet; its neighbours in the list are a swipe away. */
@Component({
  selector: 'app-standing-order-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    QuestionComponent,
    SheetBarComponent,
    SlidesComponent,
    StandingOrderDetailsComponent,
    TranslatePipe,
  ],
  templateUrl: './standing-order-sheet.component.html',
})
export class StandingOrderSheetComponent {
  private readonly standingOrdersFacade = inject(StandingOrdersFacade);
  private readonly cancelTransferFacade = inject(CancelTransferFacade);
  private readonly destroyRef = inject(DestroyRef);
  private readonly list = inject(TransactionList);
  private readonly shownAccount = inject(ShownAccount);
  private readonly tundraActivateBeneficiariesFacade = inject(TundraActivateBeneficiariesFacade);
  private readonly tundraStandingOrdersFacade = inject(TundraStandingOrdersFacade);
  protected readonly receipt = sharedFile(
    (order: StandingOrders) => this.standingOrdersFacade.getStandingOrdersTransactionPdf(order),
    'standing-order-receipt.pdf',
  );

  private readonly hub = viewChild.required(GenericHubContainerComponent);
  private readonly deleteStandingOrderModal = viewChild.required<QuestionComponent>('deletion');
  private readonly beneficiaryNotActivated = viewChild.required<QuestionComponent>('beneficiary');

  /**
   * Closing the sheet does not clear this, because the deletion question opens after the sheet has
   * closed and still needs the order.
   */
  protected readonly selectedScheduledTransaction = signal<StandingOrders | undefined>(undefined);
  protected readonly name = computed(() => accountName(this.selectedScheduledTransaction()?.toAccount));
  /** The list that the order shown stands in. */
  protected readonly activeOrInactiveScheduledTransaction = computed(() =>
    isInactive(this.selectedScheduledTransaction()) ? this.list.inactiveOrders() : this.list.orders.rows(),
  );
  /**
   * Sends the deletion once the customer has confirmed it. On success the question is closed
   * before the flow is given its confirmation step.
   */
  protected readonly deleteStandingOrderTransfer = pageAction(() => this.requestDeletion(), {
    flow: privateAccounts,
    next: () => {
      this.deleteStandingOrderModal().close();
      return { name: privateAccounts.steps.deleteStandingOrderConfirmation };
    },
  });
  /**
   * Read once when the component is created; canBeActivated() combines it with the status of the
   * order.
   */
  private readonly tundraStandingStepEnabled = inject(MenuOptionsFacade).getEnabledFeatures(
    mergedBankOptions,
    MenuOptionIds.Dashboard.Tundra.ActivateStandingOrder,
  );

  openScheduledTransactionDetails(order: StandingOrders): void {
    this.select(order);
    // The sheet of an inactive order does not open at once: checkBeneficiary() opens it, or the
    // question, when the answer is there.
    if (isInactive(order)) this.checkBeneficiary(order);
    else this.hub().openHub();
  }

  protected closeScheduledTransactionDetails(): void {
    this.hub().closeHub();
  }

  protected shareDetails(): void {
    const order = this.selectedScheduledTransaction();
    if (order) this.receipt.share(order);
  }

  /**
   * Takes the order as an argument, so the answer fits whichever order is being drawn and not just
   * the selected one.
   */
  protected canBeActivated(order: StandingOrders): boolean {
    return this.tundraStandingStepEnabled && isInactive(order);
  }

  protected activateStandingOrder(order: StandingOrders): void {
    this.closeScheduledTransactionDetails();
    // Has to be set before goTo() starts the other flow, so that the order is already in place
    // there. goTo() in turn selects the shown account before it sends the event.
    this.tundraStandingOrdersFacade.selectedStandingOrder = order;
    this.shownAccount.goTo(privateTundraActivateStandingOrders.flowName);
  }

  protected activateBeneficiary(): void {
    this.beneficiaryNotActivated().close();
    this.shownAccount.goTo(privateTundraActivateBeneficiaries.flowName);
  }

  protected openDeleteStandingOrderHub(): void {
    // The sheet makes way first, so that the question does not open on top of it.
    this.closeScheduledTransactionDetails();
    this.deleteStandingOrderModal().open();
  }

  /**
   * Builds the request from the order selected at the moment of confirming, together with the id
   * of the account on the page.
   */
  private requestDeletion() {
    const standingOrder = this.selectedScheduledTransaction();
    const request = new StandingOrdersCancel({
      accountIndex: this.shownAccount.id,
      standingOrdersIndex: standingOrder?.id,
      standingOrder,
      alreadyExecuted: false,
    });
    return this.cancelTransferFacade
      .cancelStandingOrderTransfer(request)
      .pipe(tap({ error: () => this.deleteStandingOrderModal().close() }));
  }

  /** An order can only be taken over once the person who gets the money was. */
  private checkBeneficiary({ templateId }: StandingOrders): void {
    // Loads the beneficiaries that still wait for activation and looks for the templateId of the
    // order among them. If the order has 12 and one of those waiting has 12 as well, the question
    // opens; if none has it, the order's sheet does.
    this.tundraActivateBeneficiariesFacade.loadBeneficiariesToMigrate();
    answered(this.tundraActivateBeneficiariesFacade.beneficiaries)
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe((waiting) => {
        if (!waiting.some((beneficiary) => beneficiary.templateId === templateId)) return this.hub().openHub();
        // Leaves the id with the facade before asking, so it is there when the customer agrees and
        // activateBeneficiary() changes the flow.
        this.tundraActivateBeneficiariesFacade.checkBeneficiaryId = Number(templateId);
        this.beneficiaryNotActivated().open();
      });
  }

  /**
   * Keeps two copies in step: the signal drives this sheet, the facade holds the order for others.
   * Setting just one would let them point to different orders.
   */
  protected select(order: StandingOrders): void {
    this.selectedScheduledTransaction.set(order);
    this.standingOrdersFacade.selectedScheduledTransaction = order;
  }
}

/**
 * No order counts as not inactive, so before the first selection the list of active orders is
 * used.
 */
const isInactive = (order?: StandingOrders): boolean => order?.status === 'INACTIVE';
