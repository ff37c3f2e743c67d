/*
 * Confirms a changed limit, once for a primary card and once for a supplementary one. Both pages
 * build their rows with the same function and differ in their wording and in the flow that gets
 * their event. The rows are built once, so the facade must hold the bank's answer before either
 * page is created.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { cardRow } from '#shared/cards/card-row';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import { privateCreditCardLimit, privateSccCardLimitChange } from '../../credit-cards.flow-names';
import { CreditCardLimitFacade } from '../credit-card-limit.facade';

/** The card and its limit, as the bank has confirmed it. */
function changedRows(label: string): DetailRow[] {
  // Injects for itself, so it can only be called where injection is allowed, as in the field
  // initialisers below.
  const facade = inject(CreditCardLimitFacade);
  return [cardRow(facade.selectedCard), { id: 'limit', label, value: facade.changeCardLimitRequestData?.newLimit }];
}

@Component({
  selector: 'app-credit-card-limit-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.creditCardLimit.success.title"
    [rows]="rows"
    (done)="send('close')"
  />`,
})
export class CreditCardLimitSuccessViewComponent {
  /**
   * The flow's successProcess leaves on close, the event this page sends when it is done.
   */
  protected readonly send = eventSender(privateCreditCardLimit);
  protected readonly rows = changedRows('private.creditCardLimit.newLimit');
}

@Component({
  selector: 'app-scc-card-limit-change-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.sccCardLimitChange.success.title"
    [rows]="rows"
    (done)="send('done')"
  />`,
})
export class SccCardLimitChangeSuccessComponent {
  protected readonly send = eventSender(privateSccCardLimitChange);
  protected readonly rows = changedRows('private.sccCardLimitChange.success.subtitle');
}
