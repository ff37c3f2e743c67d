/*
 * Gathers the purpose, notes and schedule of a transfer, loads its fees, and then has the facade
 * create it. The draft is the shared state: form choices are kept in it, the schedule is written
 * to it, and it decides which confirmation step comes next. Purposes and fees load separately, and
 * a change of schedule reloads only the fees. If the draft reports a currency mismatch, a modal
 * opens once the purposes have arrived.
 */
import {
  afterRenderEffect,
  ChangeDetectionStrategy,
  Component,
  computed,
  ErrorHandler,
  inject,
  untracked,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, defaultIfEmpty, EMPTY, forkJoin, map, type Observable, of } from 'rxjs';

import { Purpose } from '#api/records/transfers/purposes';
import { toChooseFrom } from '#core/http/response';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiAutocompleteFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { CategorizedListHubComponent, type Category } from '#shared/pickers/categorized-list-hub.component';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { CalendarHubComponent, type CalendarHubTexts } from '#shared/schedule/calendar-hub.component';
import { type Schedule } from '#shared/schedule/schedule';
import { Wording } from '#shared/wording/wording';

import { nameOrNumberOf } from '../../beneficiary-facts';
import { type Quote } from '../../transfer-fees';
import { TransferQuotesFacade } from '../../transfer-quotes.facade';
import { scheduleRows } from '../../transfer-rows';
import { TransfersFacade } from '../../transfers.facade';
import { privateTransfers } from '../../transfers.flow-names';
import { standingOrderOptions, tabOf } from '../../transfers.options';
import { TransferFeeHubComponent } from './transfer-fee-hub.component';

const { steps } = privateTransfers;

class TransferDetailsForm extends QuiFormModel {
  readonly purpose = new QuiAutocompleteFieldModel<Purpose, Purpose>({
    label: translated('private.transfers.transferDetails.purposeLabel'),
    emptyText: translated('private.transfers.transferDetails.common.selectPlaceholder'),
    textGetter: ({ description = '' }) => description,
    // The value is the whole purpose and not just its code, so a preset can be assigned as it is
    // and its code compared with the list.
    valueGetter: (purpose) => purpose,
  });
  readonly additionalNotes = new QuiTextFieldModel({
    label: translated('private.transfers.transferDetails.notesPlaceholder'),
  });

  /**
   * The purpose is required only where the caller says so; a transfer between own accounts leaves
   * it optional. The validator is added before init, so the form starts out with it.
   */
  constructor(needsPurpose: boolean) {
    super();
    if (needsPurpose) this.purpose.setValidators([QuiValidators.required]);
    this.init();
  }
}

/** From which account, what for, at which price, and whether once or again and again. */
@Component({
  selector: 'app-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CalendarHubComponent,
    CategorizedListHubComponent,
    DetailRowsComponent,
    GenericInfoModalComponent,
    PageComponent,
    PayingAccountComponent,
    QuiButtonModule,
    QuiTextFieldModule,
    TransferFeeHubComponent,
    TranslatePipe,
  ],
  templateUrl: './details-view.component.html',
})
export class DetailsViewComponent {
  private readonly errorHandler = inject(ErrorHandler);
  private readonly facade = inject(TransfersFacade);
  private readonly quotes = inject(TransferQuotesFacade);
  private readonly wording = inject(Wording);
  private readonly mismatchModal = viewChild.required(GenericInfoModalComponent);
  protected readonly calendarHub = viewChild(CalendarHubComponent);

  protected readonly draft = this.facade.draft;
  protected readonly isOwnTransfer = this.draft.isOwnTransfer;
  /**
   * Read once, so the summary, the schedule option and the preset purpose all speak of the
   * beneficiary selected when the page was created.
   */
  private readonly beneficiary = this.draft.selectedBeneficiary();
  protected readonly summary = {
    amount: this.wording.money(this.draft.paymentAmount()),
    account: nameOrNumberOf(this.beneficiary),
  };
  /**
   * An own transfer is looked up as ME, whatever beneficiary the draft holds. The tab found for
   * the type names the standing order feature that has to be enabled.
   */
  protected readonly canSchedule = inject(MenuOptionsFacade).getEnabledFeatures(
    standingOrderOptions,
    tabOf(this.isOwnTransfer ? 'ME' : this.beneficiary?.type)?.standingOrder ?? '',
  );
  protected readonly calendarTexts: CalendarHubTexts = {
    title: 'private.transfers.transferDetails.calendarHub.title',
    firstDate: 'private.transfers.transferDetails.calendarHub.transferDateLabel',
    repeat: 'private.transfers.transferDetails.calendarHub.repeat.label',
    lastDate: 'private.transfers.transferDetails.calendarHub.lastTransferDateLabel',
    confirm: 'private.transfers.transferDetails.calendarHub.confirm',
  };
  protected readonly scheduleRows = computed(() => scheduleRows(this.draft.schedule(), this.wording));

  /**
   * Has to be created before the purposes load, because that loader both reads and sets the
   * purpose field.
   */
  protected readonly form = new TransferDetailsForm(!this.isOwnTransfer).keepIn(this.draft.choices);
  /**
   * An own transfer needs no purpose, so it gets an empty list without a request. The list still
   * counts as a loaded value in the effect below.
   */
  protected readonly purposes = pageLoad(() => (this.isOwnTransfer ? of([]) : this.loadPurposes()));
  protected readonly fees = pageLoad(() => this.loadFees());
  protected readonly goNext = pageAction(() => this.facade.initTransfer(), {
    flow: privateTransfers,
    // A function and not a fixed step, so that the schedule is read when the customer moves on; it
    // can still change while the page is open.
    next: () => ({ name: this.draft.schedule() ? steps.confirmSchedule : steps.confirmTransfer }),
  });

  constructor() {
    afterRenderEffect(() => {
      // An empty list is truthy, so own transfers are checked for a mismatch too. Opening is
      // untracked, which keeps signals read inside the modal from running the effect again.
      if (this.purposes.value() && this.draft.isCurrencyMismatch) untracked(() => this.mismatchModal().open());
    });
  }

  protected setSchedule(schedule?: Schedule): void {
    // Compares by identity: the same object, or undefined when nothing was scheduled, causes no
    // reload, whereas a new object with equal dates does.
    if (schedule === this.draft.schedule()) return;
    this.draft.schedule.set(schedule);
    // Comes after the draft is updated, so that the new request can take the new schedule into
    // account.
    this.fees.retry();
  }

  /** The transfer can go on without them: the bank works the fee out when it creates the record. */
  private loadFees(): Observable<Quote> {
    // Without a paying account there is nothing to price, so the load ends without a value instead
    // of failing.
    if (!this.draft.payer.account()) return EMPTY;
    return this.facade.loadFees();
  }

  /** A purpose that is chosen already stays. One that the list lacks is added to it, so that the field can show it. */
  private loadPurposes(): Observable<Category<Purpose>[]> {
    const chosen = this.form.purpose.value;
    // The default is asked for only when nothing is chosen and there is a beneficiary. Otherwise
    // the chosen purpose, or undefined, goes through without a request.
    const preset$ = chosen || !this.beneficiary ? of(chosen) : this.quotes.loadDefaultPurpose(this.beneficiary);
    // forkJoin emits only if both sources have emitted. A failed default is therefore reported,
    // turned into an empty stream and then into undefined, so the list still shows. A failure of
    // the list itself is not caught here and reaches the page load.
    return forkJoin([
      this.facade.loadPurposes(),
      preset$.pipe(
        catchError((failure: unknown) => {
          this.errorHandler.handleError(failure);
          return EMPTY;
        }),
        defaultIfEmpty(undefined),
      ),
    ]).pipe(
      map(([categories, preset]) => {
        if (!preset) return toChooseFrom(categories);
        // Flattens the categories so the preset can be found at either level. A category holding
        // a1 and a2 next to an entry B without purposes becomes a1, a2, B, where B counts as a
        // purpose itself.
        const options = categories.flatMap((entry) => (entry.purposes?.length ? entry.purposes : [entry as Purpose]));
        const listed = options.find(({ code }) => code === preset.code);
        // Prefers the list's own object over the preset with the same code, so that the field
        // holds an entry of the list.
        this.form.purpose.value = listed ?? preset;
        // A preset that isn't listed goes first, ahead of the categories; one that is listed
        // leaves them unchanged.
        return listed ? categories : [preset, ...categories];
      }),
    );
  }
}
