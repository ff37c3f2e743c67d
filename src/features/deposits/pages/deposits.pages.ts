/*
 * Two thin pages that differ in facade, texts and icon, and leave the display to
 * DepositListComponent. Each makes its load with `pageLoad` and hands it on whole, so the list
 * component reads the value from it.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { pageLoad } from '#shared/page/page-load';

import { BenevaAccountsFacade, TimeDepositFacade } from '../deposits.facade';
import { DepositListComponent } from './deposit-list.component';
import { benevaTexts, timeDepositTexts } from './deposit-texts';

@Component({
  selector: 'app-time-deposit-accounts-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DepositListComponent],
  template: '<app-deposit-list icon="vault" [deposits]="deposits" [texts]="texts" />',
})
export class TimeDepositAccountsViewComponent {
  private readonly timeDepositFacade = inject(TimeDepositFacade);
  /**
   * The facade's field stands above this one because fields are initialised in order; it is set by
   * whatever time the function runs.
   */
  protected readonly deposits = pageLoad(() => this.timeDepositFacade.getTimeDepositAccounts());
  protected readonly texts = timeDepositTexts;
}

@Component({
  selector: 'app-beneva-accounts-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DepositListComponent],
  template: '<app-deposit-list icon="charity" [deposits]="deposits" [texts]="texts" />',
})
export class BenevaAccountsViewComponent {
  private readonly benevaFacade = inject(BenevaAccountsFacade);
  protected readonly deposits = pageLoad(() => this.benevaFacade.getBenevaAccounts());
  protected readonly texts = benevaTexts;
}
