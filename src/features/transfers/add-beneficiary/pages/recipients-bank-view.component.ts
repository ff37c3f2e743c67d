/*
 * Lets the customer pick the bank of a recipient who is known by an alias, and turns the choice
 * into a one-time IPS beneficiary. The banks are loaded once for the page and filtered here as the
 * search text changes, with no further request. Choosing a row puts the beneficiary into the
 * shared transfer draft and then sends the flow to the review step that belongs to the kind of
 * credential.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';

import { Beneficiary } from '#api/records/transfers/beneficiary';
import { ActiveFlow } from '#core/flows/active-flow';
import { includesText } from '#kit/forms/models/search-text';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';

import { TransfersFacade } from '../../transfers.facade';
import { AddTransfersBeneficiaryFacade } from '../add-beneficiary.facade';
import { credentialKindOf } from '../credentials';

/** At which bank the mobile number, the e-mail address or the ID is registered. */
@Component({
  selector: 'app-recipients-bank-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MenuListComponent, MissingContentComponent, PageComponent, TransactionSearchComponent],
  template: `
    <app-page
      heading="private.addTransfersBeneficiary.recipientsBank.title"
      failedText="private.addTransfersBeneficiary.recipientsBank.failed"
      [load]="banks"
    >
      <app-transaction-search
        testPrefix="bank-"
        [placeholder]="'private.addTransfersBeneficiary.recipientsBank.search'"
        [canFilter]="false"
        [(text)]="search"
      />
      <app-menu-list testPrefix="bank-" [options]="shown()" (chosen)="choose($event)" />
      @if (!shown().length) {
        <app-missing-content icon="search" heading="common.error_message.no_matches_found" />
      }
    </app-page>
  `,
})
export class RecipientsBankViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly draft = inject(TransfersFacade).draft;
  private readonly facade = inject(AddTransfersBeneficiaryFacade);

  protected readonly banks = pageLoad(() => this.facade.getRecipientBanks());
  protected readonly search = signal('');
  /**
   * Keeps the order in which the banks arrive. A blank search is trimmed to an empty text, and a
   * bank without a description still gets a row text, so the filter has a string to compare.
   */
  protected readonly shown = computed(() =>
    (this.banks.value() ?? [])
      .map(({ key = '', description = '' }): MenuRow => ({ id: key, text: description, icon: 'bank' }))
      .filter(({ text }) => includesText(text, this.search().trim())),
  );

  /**
   * The id of a row is the bank's key, which is how the name is found again. A credential without
   * a proxy has neither an alias type nor a review step, so nothing is chosen and no event is
   * sent.
   */
  protected choose(bankId: string): void {
    const proxy = credentialKindOf(this.facade.credential.credentialType)?.proxy;
    if (!proxy) return;
    const bankName = this.banks.value()?.find(({ key }) => key === bankId)?.description;
    // The draft has to be filled before the event goes out: a page that reads the selected
    // beneficiary once while it is built, as PayWithIpsComponent does, would miss a later choice.
    this.draft.choose(
      new Beneficiary({
        type: 'IPS',
        bankId,
        bankName,
        aliasType: proxy.aliasType,
        aliasReference: this.facade.beneficiary,
      }),
    );
    this.activeFlow.sendEvent({ name: proxy.review });
  }
}
