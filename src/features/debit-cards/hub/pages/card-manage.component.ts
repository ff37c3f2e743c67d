import { ChangeDetectionStrategy, Component, computed, ErrorHandler, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { tap } from 'rxjs';

import type { CardDetail } from '#api/records/credit-cards/card-details';
import { ActiveFlow } from '#core/flows/active-flow';
import { privateCashAdvance } from '#features/credit-cards/credit-cards.flow-names';
import { MuraRewardsFacade, rewardsAction } from '#features/rewards/mura-rewards.facade';
import { privateMuraRewards } from '#features/rewards/rewards.flow-names';
import type { AnyCard } from '#shared/cards/card';
import { isBankTriggeredBlockedCard, statusOfCard } from '#shared/cards/card-status';
import { CardSummaryComponent } from '#shared/cards/card-summary.component';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { Wording } from '#shared/wording/wording';

import { cardServiceAction } from '../../card-services.facade';
import { CardsFacade } from '../../cards.facade';
import { cardDeliveryManagement, travelNoticeManagement } from '../../debit-cards.flow-names';
import { cardManageMenuOptions, obstacleOf } from '../../debit-cards.options';

const REWARDS = privateMuraRewards.flowName;

/** The further services of a prepaid card. */
@Component({
  selector: 'app-card-manage',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardSummaryComponent, MenuListComponent, PageComponent],
  template: `
    <app-page
      heading="private.debitCard.cardManage.title"
      failedText="private.debitCard.details.failed"
      [load]="selected"
    >
      @if (selected.value()?.model; as card) {
        <app-card-summary [card]="card" />
        <app-menu-list testPrefix="card-" [options]="rows()" (chosen)="choose($event, card)" />
      }
    </app-page>
  `,
})
export class CardManageComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly facade = inject(CardsFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly rewardsFacade = inject(MuraRewardsFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);

  private readonly service = cardServiceAction();
  protected readonly selected = pageLoad(() => this.facade.loadSelectedCard());
  // The rows work without these two.
  private readonly membership = pageLoad(
    () =>
      this.rewardsFacade
        .loadMembership(this.loadedDetails)
        .pipe(tap({ error: (error) => this.errorHandler.handleError(error) })),
    { isLazy: true },
  );
  private readonly details = pageLoad(() =>
    this.facade.loadCardDetails().pipe(
      tap((details) => {
        this.loadedDetails = details;
        if (this.isOn(REWARDS)) this.membership.retry();
      }),
    ),
  );
  private loadedDetails!: CardDetail;
  private readonly openRewards = rewardsAction(privateMuraRewards, REWARDS, this.details, this.membership);

  protected readonly rows = computed((): MenuRow[] => {
    const card = this.selected.value()?.model;
    const isFree = !!card && !isBankTriggeredBlockedCard(card);
    const points = this.membership.value() && this.rewardsFacade.totalRewardPoints;
    const available = this.wording.money(this.details.value()?.availableCashAdvance);
    const obstacle = card && obstacleOf(card);
    return [
      {
        id: 'rewards',
        icon: 'gift',
        text: 'private.debitCard.cardDetailActions.title.rewards',
        description: points === undefined ? '' : this.wording.counted('private.creditCards.manage.points', points),
        isShown: isFree && this.isOn(REWARDS),
      },
      {
        id: 'cash-advance',
        icon: 'banknote',
        text: 'private.debitCard.cardDetailActions.title.cash_advance',
        description:
          obstacle?.description ??
          (available &&
            `${this.translate.instant('private.debitCard.cardDetailActions.subTitle.amount_available')} ${available}`),
        isDisabled: !!obstacle,
        isShown: !!card && statusOfCard(card) !== 'closed',
      },
      {
        id: 'travel',
        icon: 'airplane',
        text: 'private.debitCard.cardDetailActions.title.travelNotice',
        description: 'private.debitCard.cardDetailActions.subTitle.noneActive',
        isShown: true,
      },
      {
        id: 'delivery',
        icon: 'truck',
        text: 'private.debitCard.cardDetailActions.title.cardDelivery',
        description: 'private.debitCard.cardDetailActions.subTitle.cardDelivery',
        isShown: isFree && !card.isPlastic && this.isOn(cardDeliveryManagement.flowName),
      },
    ].filter(({ isShown }) => isShown);
  });

  protected choose(id: string, card: AnyCard): void {
    const obstacle = this.rows().find((row) => row.id === id)?.isDisabled && obstacleOf(card);
    if (obstacle) this.service.run(obstacle.service, card);
    else if (id === 'travel') this.service.run(travelNoticeManagement.flowName, card);
    else if (id === 'delivery') this.service.run(cardDeliveryManagement.flowName, card);
    else if (id === 'cash-advance') this.activeFlow.sendEvent({ name: privateCashAdvance.flowName, data: { card } });
    else this.openRewards.run();
  }

  private isOn(id: string): boolean {
    return this.menuOptions.getEnabledFeatures(cardManageMenuOptions, id);
  }
}
