/*
 * Runs the sheet in which the customer sets the filter of the posted transactions. The constructor
 * connects the form to the stores of transaction types and beneficiaries, and to the currency of
 * the account on the page. open() first restores or clears the fields, then shows the sheet and
 * loads the lists that it still lacks. applyFilters() remembers the raw form values for the next
 * opening and gives the derived filters to the transaction list, which also decides whether a
 * filter is still in use.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, effect, inject, untracked, viewChild } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { BeneficiaryEnums } from '#api/records/transfers/beneficiary';
import { QuiDatepickerRangeFieldModule } from '#kit/dates/date-field/datepicker-range-field.component';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { ClearFieldComponent } from '#shared/transactions/clear-field.component';
import { Wording } from '#shared/wording/wording';

import { TransactionsFacade } from '../../../transactions.facade';
import { ShownAccount } from '../shown-account';
import { TransactionList } from '../transaction-list';
import { AccountDetailsFilterForm } from './account-details-filter-form.model';

/** Narrows the posted transactions. It always opens on the filter that is in use. */
@Component({
  selector: 'app-filter-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ClearFieldComponent,
    GenericHubContainerComponent,
    MissingContentComponent,
    QuiButtonModule,
    QuiDatepickerRangeFieldModule,
    QuiDropdownFieldModule,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiNumberFieldModule,
    QuiSeparatorModule,
    TranslatePipe,
  ],
  templateUrl: './filter-sheet.component.html',
})
export class FilterSheetComponent {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly transactionsFacade = inject(TransactionsFacade);
  private readonly list = inject(TransactionList);
  private readonly shownAccount = inject(ShownAccount);
  private readonly wording = inject(Wording);
  protected readonly hub = viewChild.required(GenericHubContainerComponent);

  protected readonly form = new AccountDetailsFilterForm();
  protected readonly beneficiaries = toSignal(this.accountsFacade.beneficiaries.current$);
  protected readonly beneficiariesFailure = toSignal(this.accountsFacade.beneficiaries.currentError$);
  /**
   * The form values as last applied, not the filters made from them, since setValues() needs the
   * former. Edits in a dismissed sheet do not reach this copy.
   */
  private applied?: ReturnType<AccountDetailsFilterForm['getValues']>;
  /**
   * Tells whether this sheet has asked for beneficiaries itself. A filled store alone does not
   * prove that its list fits the chosen type.
   */
  private hasBeneficiaries = false;

  constructor() {
    const destroyRef = inject(DestroyRef);
    destroyRef.onDestroy(() => this.form.dispose());
    this.form.transactionType.setData(this.transactionsFacade.transactionTypes.value$);
    this.form.beneficiaryId.setData(this.accountsFacade.beneficiaries.value$);
    // Runs again when the shown account changes, for instance once its details bring a new
    // balance, so the amount fields follow its currency.
    effect(() => {
      const currency = this.wording.unit(this.shownAccount.account()?.balance?.currency);
      // Keeps the effect dependent on the currency alone, whatever the placeholder setters may
      // read.
      untracked(() => {
        this.form.fromAmount.placeholder = currency;
        this.form.toAmount.placeholder = currency;
      });
    });
    this.form.beneficiaryType.valueChange$.pipe(takeUntilDestroyed(destroyRef)).subscribe(() => {
      // The chosen beneficiary belongs to the list of the previous type, so the choice goes before
      // the new list is requested.
      this.form.beneficiaryId.resetValue();
      this.loadBeneficiaries();
    });
  }

  open(): void {
    // The customer may have dismissed the sheet, or a tab without a filter may have dropped it.
    if (this.applied && this.list.isFiltered()) this.form.setValues(this.applied);
    else this.form.resetFields();
    this.hub().openHub();
    // Transaction types do not depend on anything chosen here, so a list already in the store is
    // used again.
    if (!this.transactionsFacade.transactionTypes.value) this.transactionsFacade.loadTransactionTypes();
    if (!this.hasBeneficiaries || !this.accountsFacade.beneficiaries.value) this.loadBeneficiaries();
  }

  /** The bank lists beneficiaries by their type; without a choice it is those in the country. */
  protected loadBeneficiaries(): void {
    this.hasBeneficiaries = true; // what other screens have left in the store are those of any type
    // Empties the store before the request, so that beneficiaries of the former type are not
    // offered while the new ones are on their way.
    this.accountsFacade.resetBeneficiaries();
    this.accountsFacade.getBeneficiaries(this.form.beneficiaryType.value || BeneficiaryEnums.Type.LOCAL);
  }

  protected applyFilters(): void {
    // With invalid input the sheet stays open, and both the list and the remembered values remain
    // as they were.
    if (!this.form.getValid()) return this.form.showErrorsInView();
    this.applied = this.form.getValues();
    this.list.applyFilters(this.form.getFilters());
    this.hub().closeHub();
  }
}
