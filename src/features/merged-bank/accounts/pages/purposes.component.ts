/*
 * Asks for the purpose of each account that is still to be activated, one dropdown per account.
 * The load joins the accounts with the list of purposes and builds a row with its own field for
 * each account; a choice is written straight into the account entry that the facade holds. If no
 * accounts are left, there is nothing to ask, so the stage is saved as done and the flow is sent
 * back. Because the fields are born after the load, the component lends them its injector and
 * disposes of them itself.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  Injector,
  runInInjectionContext,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { concatMap, forkJoin, ignoreElements, Observable, of, tap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { offerCodes } from '#shared/reference/code-field';
import { type KeyDescription } from '#shared/reference/reference-lists';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { CountedPipe } from '#shared/wording/wording.pipes';

import { mergedBankChoice } from '../../questions/fields';
import { QuestionPage } from '../../questions/pages/question-page';
import { type AccountEntry } from '../application';
import { TundraActivateAccountFacade } from '../tundra-activate-account.facade';

const numberRow = (account: AccountEntry): DetailRow => ({
  label: 'private.tundraActivateAccount.details.account_number',
  value: accountNumber(account.accountNumber),
  note: account.nickName,
});

/** What each of the old accounts is for. */
@Component({
  selector: 'app-tundra-activate-account-purposes-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CountedPipe, DetailRowsComponent, PageComponent, QuiDropdownFieldModule, TranslatePipe],
  template: `
    <app-page
      barTitle="private.tundraActivateAccount.common.activate_your_account"
      heading="private.tundraActivateAccount.purposes.title"
      nextText="common.buttons.next"
      [lead]="
        rows().length
          ? ('private.tundraActivateAccount.purposes.subtitle' | counted: rows().length : { number: rows().length })
          : ''
      "
      [load]="accounts"
      [canGoOn]="isComplete()"
      (next)="proceed.run()"
    >
      @for (row of rows(); track row.account.id) {
        @if (rows().length > 1) {
          <h2>{{ 'private.tundraActivateAccount.details.account' | translate: { number: $index + 1 } }}</h2>
        }
        <app-detail-rows [rows]="[row.number]" />
        <qui-dropdown-field [attr.data-test]="'purpose-' + row.account.id" [model]="row.purpose" />
      }
    </app-page>
  `,
})
export class TundraActivateAccountPurposesViewComponent extends QuestionPage {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(TundraActivateAccountFacade);
  private readonly injector = inject(Injector);

  protected readonly accounts = pageLoad(() =>
    forkJoin([this.facade.getLoadApplication(), this.commonFacade.getOpeningPurpose()]).pipe(
      concatMap(([accounts, purposes]) =>
        accounts.length
          ? of(
              accounts.map((account) => ({
                account,
                number: numberRow(account),
                purpose: this.fieldFor(account, purposes),
              })),
            )
          : this.leave(),
      ),
    ),
  );
  /**
   * An empty list stands in until the load has delivered rows; the lead stays blank meanwhile.
   */
  protected readonly rows = computed(() => this.accounts.value() ?? []);
  /**
   * The length is checked because every() is true for an empty list, which would open the next
   * button before the rows are there. With two accounts and one purpose chosen the result is
   * false.
   */
  protected readonly isComplete = computed(
    () => this.rows().length > 0 && this.rows().every(({ purpose }) => purpose.value),
  );

  constructor() {
    super();
    // The rows are read at the moment of destruction, not here, so the fields that the load
    // created later are included.
    inject(DestroyRef).onDestroy(() => this.rows().forEach(({ purpose }) => purpose.dispose()));
  }

  private fieldFor(account: AccountEntry, purposes: KeyDescription[]) {
    // The answers of the load arrive after construction, when no injection context is active, so
    // the stored injector supplies one.
    const field = runInInjectionContext(this.injector, () =>
      mergedBankChoice('private.tundraActivateAccount.details.purpose_of_account'),
    );
    offerCodes(field, purposes, account.purpose);
    // The entry is changed in place, so the facade sees the purpose without a separate submit. The
    // accounts signal does not notify its readers of such a change.
    field.valueChange$.subscribe((purpose) => (account.purpose = purpose));
    return field;
  }

  /** All accounts are active, but the bank was never told so. */
  private leave(): Observable<never> {
    // Back is sent even if saving failed, because saveAccountsDone turns a failure into false.
    // ignoreElements then drops that value, so the load never receives a boolean where it expects
    // rows.
    return this.facade.saveAccountsDone().pipe(
      tap(() => this.activeFlow.sendEvent({ name: FlowEvents.Back })),
      ignoreElements(),
    );
  }
}
