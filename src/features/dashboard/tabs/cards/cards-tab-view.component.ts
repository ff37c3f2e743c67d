import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { privateApplyCreditCard } from '#features/credit-cards/credit-cards.flow-names';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';

import { TabMenuComponent } from '../tab-menu.component';
import { TabPlusComponent } from '../tab-plus.component';
import { cardsTabOptions } from './cards-tab.options';

/** The customer's debit and credit cards. */
@Component({
  selector: 'app-cards-tab-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TabMenuComponent, TabPlusComponent, TranslatePipe],
  template: `
    <app-tab-menu [options]="options()" (chosen)="send($event)" />
    <app-tab-plus
      product="APPLY_CREDIT_CARD"
      [text]="'private.dashboard.plus.credit_card' | translate"
      [needsFullLogin]="true"
      (chosen)="send(applyCreditCard)"
    />
  `,
  styleUrl: '../tab.scss',
})
export class CardsTabViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly menuOptions = inject(MenuOptionsFacade);

  protected readonly options = computed(() => this.menuOptions.getAvailableFeatures(cardsTabOptions));
  protected readonly applyCreditCard = privateApplyCreditCard.flowName;

  protected send(name: string): void {
    this.activeFlow.sendEvent({ name });
  }
}
