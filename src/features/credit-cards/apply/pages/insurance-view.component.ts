/*
 * Loads the insurance types and stores the customer's pick in the draft through a two-way binding.
 * Going on takes a choice, or a loaded list that is empty, since there is then nothing to choose.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { InsurancePanelsComponent } from '../../parts/insurance-panels.component';
import { ApplyCreditCardFacade } from '../apply-credit-card.facade';

@Component({
  selector: 'app-apply-credit-card-insurance-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [InsurancePanelsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.applyCreditCard.insurance.title"
      lead="private.applyCreditCard.insurance.subtitle"
      nextText="private.applyCreditCard.buttons.next"
      [load]="types"
      [canGoOn]="!!draft.selectedSheltra() || types.value()?.length === 0"
      (next)="send('next')"
    >
      <app-insurance-panels
        linkText="private.applyCreditCard.links.learnMore"
        [types]="types.value()"
        [(chosen)]="draft.selectedSheltra"
        (retry)="types.retry()"
      />
    </app-page>
  `,
})
export class ApplyCreditCardInsuranceViewComponent {
  private readonly facade = inject(ApplyCreditCardFacade);

  protected readonly send = eventSender();
  protected readonly draft = this.facade.draft;
  /**
   * Until a list has come, value() is undefined and its length isn't 0, so the page stays closed
   * without an earlier choice. An answer of [] opens it. The panels' retry runs this same load
   * again.
   */
  protected readonly types = pageLoad(() => this.facade.getSheltraTypes());
}
