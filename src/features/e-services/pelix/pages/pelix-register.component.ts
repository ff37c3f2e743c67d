/*
 * Lists the accounts that still lack a code and registers all of them in one request. The overview
 * loaded through the facade is the single source: accounts narrows it to the list without codes,
 * rows turns that list into display rows, and both follow it when it changes. The confirm button
 * runs the registration, whose next step is Success, the event on which the flow's register step
 * moves to the result page.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { accountRow } from '#shared/accounts/account-row';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { LearnMoreComponent } from '../../learn-more.component';
import { PelixFacade } from '../pelix.facade';

/** Gives every account that has none a QR code. */
@Component({
  selector: 'app-eservice-pelix-register-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, LearnMoreComponent, MissingContentComponent, PageComponent],
  template: `
    <app-page
      heading="private.e_service_pelix.notifications.title"
      lead="private.e_service_pelix.notifications.subtitle"
      nextId="confirm"
      nextText="private.e_service_pelix.register.confirm"
      [load]="overview"
      [canGoOn]="accounts().length > 0"
      (next)="onRegisterPelix.run()"
    >
      <app-e-service-learn-more
        lead
        link="private.e_service_pelix.actions.learn_more"
        heading="private.e_service_pelix.notifications.review_learn_more_title"
        text="private.e_service_pelix.notifications.review_learn_more_text"
      />
      <app-detail-rows [rows]="rows()" />
      @if (!accounts().length) {
        <app-missing-content
          icon="qr-code"
          heading="private.e_service_pelix.register.none"
          text="private.e_service_pelix.register.none_text"
        />
      }
    </app-page>
  `,
})
export class EservicePelixRegisterViewComponent {
  private readonly facade = inject(PelixFacade);

  protected readonly overview = pageLoad(() => this.facade.loadPelixListManage());
  /**
   * A missing overview counts as an empty list, so canGoOn is false both before the load has a
   * value and when no account is left without a code.
   */
  protected readonly accounts = computed(() => this.overview.value()?.withoutCode ?? []);
  /**
   * Keeps the order that the facade chose. Only the label differs between the primary account and
   * the others.
   */
  protected readonly rows = computed(() =>
    this.accounts().map((account) =>
      accountRow(
        account.primary
          ? 'private.e_service_pelix.register.primary_account'
          : 'private.e_service_pelix.register.account',
        account,
      ),
    ),
  );
  /**
   * Reads accounts() when it runs, not when the field is set up, so the list is posted as it
   * stands at the press.
   */
  protected readonly onRegisterPelix = pageAction(() => this.facade.doRegisterPostPelix(this.accounts()), {
    next: FlowEvents.Success,
  });
}
