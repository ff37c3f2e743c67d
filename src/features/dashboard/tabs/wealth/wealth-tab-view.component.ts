/*
 * Wraps the products panel as a dashboard tab and tells it whether the account is activated. The
 * activation facade is asked only if the accounts were found and there are none; an absent list
 * counts as activated. The signal is undefined until that facade answers, whereas of(true) fills
 * it at once. The accounts are looked at a single time, when the component is created.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { of } from 'rxjs';

import { ipoTexts } from '#features/investments/investments.tab';
import { ActivateAccountFacade } from '#features/merged-bank/activate-account.facade';
import { AccountsFacade } from '#shared/accounts/accounts.facade';

import type { TabView } from '../tab';
import { WealthProductsPanelComponent } from './wealth-products-panel.component';

/** The tab for what the customer has put aside. */
@Component({
  selector: 'app-wealth-tab-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [WealthProductsPanelComponent],
  template: '<app-wealth-component [isAccountActivated]="isAccountActivated()" />',
  styleUrl: '../tab.scss',
})
export class WealthTabViewComponent implements TabView {
  static readonly texts = [ipoTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }];

  private readonly panel = viewChild.required(WealthProductsPanelComponent);

  /** Only a customer without any account can be one who is not activated yet. */
  protected readonly isAccountActivated = toSignal(
    inject(AccountsFacade).accountsFound?.length === 0
      ? inject(ActivateAccountFacade).getIsAccountActivated()
      : of(true),
  );

  refresh(): void {
    this.panel().refresh();
  }
}
