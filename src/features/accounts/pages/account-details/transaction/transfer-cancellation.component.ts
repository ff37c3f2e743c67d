/*
 * Decides whether a transfer can be called back, asks for the reason and sends the request that
 * fits the kind of transfer. The promoCode of the transaction picks the branch both in the check
 * and in sendRequest(), so a new kind has to be added to both. A caller opens the sheet with
 * openCancellationHub(), which remembers the transaction; confirming reads it back, and success
 * closes the sheet and moves the flow to the submitted step.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { EMPTY, type Observable } from 'rxjs';

import { AccountTransaction } from '#api/records/accounts/transactions';
import { SARIECancellationRequest, SWIFTCancellationRequest } from '#api/records/transfers/cancellations';
import type { MfaCheckResult } from '#core/records/mfa.service';
import { CancelTransferFacade } from '#features/transfers/cancel-transfer.facade';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextareaFieldModel } from '#kit/forms/models/text-field.model';
import { QuiTextareaFieldModule } from '#kit/forms/textarea-field/textarea-field.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { pageAction } from '#shared/page/page-action';

import { privateAccounts } from '../../../accounts.flow-names';
import { transactionCancelOptions } from '../../../accounts.options';
import { ShownAccount } from '../shown-account';

const { Sarie, Swift } = MenuOptionIds.Accounts.Details.Transactions.TransactionCancel;
/**
 * Shared by the validator and the counter under the field, so that both speak of the same limit.
 */
const LONGEST_REASON = 150;

/** The kinds of transfers that can be called back, as the bank marks them. */
const LOCAL = 'JM';
/**
 * Compared with promoCode; a transaction with neither code can't be called back here.
 */
const INTERNATIONAL = 'SF';

/**
 * Needs an injection context when created, because its labels come from an injected service.
 */
class CancellationForm extends QuiFormModel {
  private readonly translate = inject(TranslateService);

  readonly textField = new QuiTextareaFieldModel({
    label: this.translate.stream('private.accounts.cancellation.reason'),
    placeholder: this.translate.stream('private.accounts.cancellation.reason_placeholder'),
    validators: [QuiValidators.required, QuiValidators.maxLength(LONGEST_REASON)],
  });

  /**
   * init() has to wait until the text field has been assigned, which happens after super()
   * returns.
   */
  constructor() {
    super();
    this.init();
  }
}

/** Asks why a transfer is to be called back, and sends the request. */
@Component({
  selector: 'app-transfer-cancellation',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiButtonModule, QuiTextareaFieldModule, TranslatePipe],
  template: `
    <app-generic-hub-container top="44px" heading="private.accounts.cancellation.title">
      <p class="lead">{{ 'private.accounts.cancellation.subtitle' | translate }}</p>
      <qui-textarea-field [model]="form.textField">
        <ng-template #afterLabel>
          @if (form.textField.value.length; as length) {
            <bdi dir="ltr">{{ length }}/{{ longest }}</bdi>
          }
        </ng-template>
      </qui-textarea-field>
      <div class="qui-page--layout-action">
        <qui-button
          type="full"
          typeStyle="primary"
          data-test="cancel-confirm"
          [disabled]="!form.getValid()"
          [text]="'private.accounts.cancellation.confirm' | translate"
          (execute)="cancelTransfer.run()"
        />
      </div>
    </app-generic-hub-container>
  `,
  styles: '.lead { padding-block-end: var(--space-5); color: var(--ink-600); }',
})
export class TransferCancellationComponent {
  private readonly cancelTransferFacade = inject(CancelTransferFacade);
  private readonly menuOptionsFacade = inject(MenuOptionsFacade);
  private readonly shownAccount = inject(ShownAccount);
  protected readonly hub = viewChild.required(GenericHubContainerComponent);

  protected readonly form = new CancellationForm();
  protected readonly longest = LONGEST_REASON;
  /**
   * The transfer the sheet was last opened for. It stays after closing, which lets
   * openCancellationHub() recognise the same one.
   */
  private transaction?: AccountTransaction;

  /**
   * The reason is read and trimmed when the action runs, not when this field is set up.
   */
  protected readonly cancelTransfer = pageAction(() => this.sendRequest(this.form.textField.value.trim()), {
    flow: privateAccounts,
    // Closes the sheet before naming the next step, so it does not stay open over the change of
    // page.
    next: () => {
      this.hub().closeHub();
      return { name: privateAccounts.steps.cancellationRequestSubmitted };
    },
  });

  constructor() {
    inject(DestroyRef).onDestroy(() => this.form.dispose());
  }

  /**
   * The bank's own refusal comes first, then the kind, then the customer's enabled features. A
   * candidate flag counts against the transfer only when it is exactly false: with 'JM', an
   * undefined sariecanellableCandidate and Sarie enabled the answer is true, while a flag of false
   * makes it false whatever is enabled.
   */
  isSelectedTransferCancelable(transaction: AccountTransaction): boolean {
    if (transaction.alreadyCancelledOrNotCancellable) return false;
    const isGranted = (id: string) => this.menuOptionsFacade.getEnabledFeatures(transactionCancelOptions, id);
    switch (transaction.promoCode) {
      case LOCAL:
        return transaction.sariecanellableCandidate !== false && isGranted(Sarie);
      case INTERNATIONAL:
        return transaction.swiftcanellableCandidate !== false && isGranted(Swift);
      default:
        return false;
    }
  }

  /**
   * Compares by reference: opening the same record again keeps a reason already typed, while
   * another record, or the first one ever, starts with a reset form.
   */
  openCancellationHub(transaction: AccountTransaction): void {
    if (transaction !== this.transaction) this.form.resetFields();
    this.transaction = transaction;
    this.hub().openHub();
  }

  private sendRequest(cancellationReason: string): Observable<MfaCheckResult> {
    const { transaction } = this;
    // The part both requests have in common; the branches below add the transaction under the name
    // that each request uses.
    const request = {
      accountFrom: this.shownAccount.account(),
      cancelTransactionIndex: transaction?.id,
      alreadyExecuted: false,
    };
    // The local branch puts the reason on a new AccountTransaction, so the record shown in the
    // list does not get it. The international one passes the record as it is, with the reason
    // beside it.
    switch (transaction?.promoCode) {
      case LOCAL: {
        // This request has no place for the reason but the transaction itself.
        const transactionSARIE = new AccountTransaction({ ...transaction.json(), cancellationReason });
        return this.cancelTransferFacade.cancelLocalTransfer(
          new SARIECancellationRequest({ ...request, transactionSARIE }),
        );
      }
      case INTERNATIONAL:
        return this.cancelTransferFacade.cancelInternationalTransfer(
          new SWIFTCancellationRequest({ ...request, transactionSWIFT: transaction, cancellationReason }),
        );
      // Also reached when no transaction is set. EMPTY completes without a value, so no request
      // goes out and there is no result to act on.
      default:
        return EMPTY;
    }
  }
}
