/*
 * Lists the cards that can receive cashback and records the chosen one in the facade's redemption.
 * The options are derived from the load, so they appear once it has a value, and an empty list
 * brings up the notice. Choosing stores the card first and then moves the flow on, as the amount
 * page reads the card while it is being created.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { figure, rewardCardName } from '../cashback';
import { MuraRewardsFacade } from '../mura-rewards.facade';
import { privateMuraRewards } from '../rewards.flow-names';

/** The card that is to get the cashback. */
@Component({
  selector: 'app-select-reward-card',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MenuListComponent, MissingContentComponent, PageComponent],
  template: `
    <app-page canCancel heading="private.muraRewards.selectCardView.title" [load]="cards">
      <app-menu-list testPrefix="reward-card-" [options]="options()" (chosen)="choose($event)" />
      @if (!options().length) {
        <app-missing-content
          icon="card"
          heading="private.muraRewards.selectCardView.none"
          text="private.muraRewards.selectCardView.noneText"
        />
      }
    </app-page>
  `,
})
export class SelectRewardCardComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(MuraRewardsFacade);
  private readonly translate = inject(TranslateService);

  protected readonly cards = pageLoad(() => this.facade.getEligibleCards());
  /**
   * The first card with given digits keeps them as its id, and a later one gets its index added:
   * 1234, 5678, 1234 become 1234, 5678 and 1234-2. Without this, choose would find the first card
   * for both.
   */
  protected readonly options = computed(() =>
    (this.cards.value() ?? []).map((card, index, cards) => ({
      card,
      // Two cards may end in the same digits.
      id:
        cards.findIndex(({ last4Digits }) => last4Digits === card.last4Digits) === index
          ? `${card.last4Digits}`
          : `${card.last4Digits}-${index}`,
      icon: 'card',
      text: rewardCardName(card),
      description: this.translate.instant('private.muraRewards.selectCardView.ratio', {
        points: figure(card.pointsRatio),
      }) as string,
    })),
  );

  protected choose(id: string): void {
    // The menu reports just the id, so the card is found again through the options that carry it.
    this.facade.redemption.selectedEligibleCard = this.options().find((option) => option.id === id)?.card;
    this.activeFlow.sendEvent({ name: privateMuraRewards.steps.selectCashbackAmount });
  }
}
