import {
  ChangeDetectionStrategy,
  Component,
  computed,
  effect,
  inject,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { kindTextOf } from '#shared/cards/card';
import { statusOfCard } from '#shared/cards/card-status';
import type { MenuRow } from '#shared/menu/menu-list.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { OptionsSheetComponent } from '#shared/menu/options-sheet.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { AccountNumberPipe } from '#shared/wording/account-number';

import { CardsFacade } from '../../cards.facade';
import type { CardModel } from '../../cards.types';
import { privateActivateDebitCard, privateNewDebitCard } from '../../debit-cards.flow-names';
import { newCardMenuOptions } from '../../debit-cards.options';
import { NewCardFacade } from '../../new-card/new-card.facade';
import { hubActions } from '../hub-actions';
import { CardTileComponent } from './card-tile.component';

const { NewCard, ViewCard } = MenuOptionIds.Accounts.Cards;

const benefits = [
  'private.debitCard.newCardHub.labels.cardFirstDescription',
  'private.debitCard.newCardHub.labels.cardSecondDescription',
  'private.debitCard.newCardHub.labels.cardThirdDescription',
];

/** Every debit and prepaid card at a glance. */
@Component({
  selector: 'app-debit-card-list',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountNumberPipe,
    CardTileComponent,
    MissingContentComponent,
    OptionsSheetComponent,
    PageComponent,
    QuiIconsModule,
    TranslatePipe,
  ],
  templateUrl: './debit-card-list.component.html',
})
export class DebitCardListComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(CardsFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly newCardFacade = inject(NewCardFacade);
  protected readonly newCardSheet = viewChild.required<OptionsSheetComponent>('newCard');

  protected readonly account = toSignal(inject(AccountsFacade).selectedAccount$);
  protected readonly pool = pageLoad(() => this.facade.loadCards());
  protected readonly actions = hubActions(() => this.pool.refresh());
  protected readonly cards = computed(() =>
    this.pool
      .value()
      ?.filter(
        ({ isDebitCard, model }) =>
          statusOfCard(model) && this.actions.isOn(isDebitCard ? ViewCard.ViewDebit : ViewCard.ViewPrepaid),
      ),
  );

  protected readonly mayOrder = computed(() => this.actions.isOn(privateNewDebitCard.flowName));
  private readonly benefits = benefits.map((key) => inject(TranslateService).instant(key)).join(' • ');
  protected readonly newCardOptions = computed(() =>
    this.menuOptions.getAvailableFeatures(newCardMenuOptions).map((option): MenuRow => ({
      ...option,
      icon: option.id === NewCard.NewCardType.NewPrepaid ? 'wallet' : 'card',
      description: this.benefits,
    })),
  );

  protected readonly managed = signal<CardModel | undefined>(undefined);
  protected readonly managedKind = computed(() => {
    const card = this.managed();
    return card ? kindTextOf(card.model) : '';
  });
  /** The cards whose balance is hidden. */
  protected readonly hidden = signal<readonly (CardModel | undefined)[]>([]);
  protected readonly manageOptions = computed((): MenuRow[] => {
    const details = { id: 'details', text: 'private.debitCard.common.buttons.manage', icon: 'cog' };
    if (!this.managed()?.isPrepaidCard) return [details];
    return this.hidden().includes(this.managed())
      ? [details, { id: 'balance', text: 'private.debitCard.common.buttons.showBalance', icon: 'eye' }]
      : [details, { id: 'balance', text: 'private.debitCard.common.buttons.hideBalance', icon: 'eye-slash' }];
  });

  constructor() {
    effect(() => {
      if (this.cards()?.length === 0 && this.mayOrder()) untracked(() => this.newCardSheet().open());
    });
  }

  protected open({ model }: CardModel): void {
    this.facade.select(model);
    this.activeFlow.sendEvent({ name: privateActivateDebitCard.steps.details });
  }

  protected manage(id: string): void {
    const card = this.managed();
    if (card && id === 'details') return this.open(card);
    this.hidden.update((cards) => (cards.includes(card) ? cards.filter((one) => one !== card) : [...cards, card]));
  }

  protected order(id: string): void {
    this.newCardFacade.startOrder({ isPrepaidCard: id === NewCard.NewCardType.NewPrepaid });
    this.activeFlow.sendEvent({ name: privateNewDebitCard.flowName });
  }
}
