/*
 * Builds the menu of services for the selected card and decides what a tap on a row does. Loading
 * the current card sets off the extra loads: details, plans if instalments are offered, and the
 * rewards membership once the details show that the card earns points. The rows are computed from
 * the card, the menu options and those answers, so they appear with the card and gain their
 * descriptions as the answers arrive. A tap looks the row up again and then runs a service, opens
 * the overdue popup, opens the rewards, copies a reference or sends the row's id to the flow.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import { CardDetail } from '#api/records/credit-cards/card-details';
import { cardServiceAction } from '#features/debit-cards/card-services.facade';
import { MuraRewardsFacade, rewardsAction } from '#features/rewards/mura-rewards.facade';
import { Attribution } from '#shared/application/attribution';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import type { MenuOption } from '#shared/menu/menu-option';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { copier } from '#shared/rows/copier';
import { mobileNumber } from '#shared/wording/mobile-number';
import { Wording } from '#shared/wording/wording';

import { insuranceOf, isPrimary } from '../../card-rules';
import { CreditCardsFacade } from '../../credit-cards.facade';
import { privateCreditCards } from '../../credit-cards.flow-names';
import { CARD_LIMIT_TOKEN, creditCardMenuOptions, supplementaryCardMenuOptions } from '../../credit-cards.options';
import { InstallmentFacade } from '../../installments/installment.facade';
import { isActivePlan } from '../../installments/installment-plans';
import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { PayOverduePopupComponent } from '../../parts/pay-overdue-popup.component';
import { currentCard, extraLoad } from '../current-card';
import { manageOptionsOf, type ManageRow } from '../manage-options';

const { events } = privateCreditCards;

/**
 * Keyed by option id. An id without an entry here gets no icon.
 */
const icons: Readonly<Record<string, string>> = {
  estatements: 'file-text',
  cardLimit: 'chart-bar',
  cardLimitSupplementary: 'chart-bar',
  installmentPlans: 'calendar',
  rewards: 'gift',
  insurance: 'shield-check',
  cashAdvance: 'banknote',
  travelNotice: 'airplane',
  scheduledPayment: 'calendar-check',
  cardDelivery: 'truck',
  sadadReferenceNumber: 'barcode',
  phoneNumber: 'mobile',
  phoneNumberSc: 'mobile',
};

/**
 * The flag is a string, and a missing one doesn't count as earning points: 'false' gives true,
 * while 'true' and undefined give false.
 */
const earnsPoints = ({ isCashback }: CardDetail): boolean => isCashback === 'false';

/** The services of one card, as far as roles, blocks and arrears allow them. */
@Component({
  selector: 'app-credit-cards-manage-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CreditCardSummaryComponent, MenuListComponent, PageComponent, PayOverduePopupComponent],
  template: `
    @let card = current.value();
    <app-page
      failedText="private.creditCards.details.failed"
      [barTitle]="card && (card.cardType || 'components.cards.credit')"
      [load]="current"
    >
      @if (card) {
        <app-credit-card-summary [card]="card" />
        <app-menu-list testPrefix="cc-option-" [options]="rows()" (chosen)="goToNextStep($event, card)" />
      }
    </app-page>
    <app-pay-overdue-popup [card]="card" />
  `,
})
export class CreditCardsManageViewComponent {
  private readonly attribution = inject(Attribution);
  private readonly facade = inject(CreditCardsFacade);
  private readonly installmentFacade = inject(InstallmentFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly rewardsFacade = inject(MuraRewardsFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  /**
   * Exists only once the view has been rendered, so it is read on a tap and not during
   * construction.
   */
  private readonly overdue = viewChild.required(PayOverduePopupComponent);

  private readonly copy = copier();
  private readonly send = eventSender(privateCreditCards);
  private readonly service = cardServiceAction();
  /**
   * Lazy, because the plans are wanted only for a card that offers instalments; the callback of
   * current starts the load.
   */
  private readonly plans = pageLoad(() => this.installmentFacade.getUnderInstallmentList(this.card), { isLazy: true });
  /**
   * The cast takes it that the card's details are selected by the time this runs, which is why the
   * load is started from the answer to details and not next to it.
   */
  private readonly membership = extraLoad(() =>
    this.rewardsFacade.loadMembership(this.facade.selectedCardDetails as CardDetail),
  );
  /**
   * The membership is asked for from within the answer, since it takes the answer to know whether
   * the card earns points. A card without a rewards row is spared the request.
   */
  private readonly details = extraLoad(() =>
    this.facade.getInsurancePlanStatus(this.card).pipe(
      tap((details) => {
        if (earnsPoints(details) && this.offers(events.rewards)) this.membership.retry();
      }),
    ),
  );
  /**
   * Takes details and membership as they are at this point, so both fields must stay declared
   * above it.
   */
  private readonly openRewards = rewardsAction(privateCreditCards, 'rewards', this.details, this.membership);
  /** The points of a card that doesn't say whether it earns cashback are asked for only when the customer wants them. */
  private readonly askForRewards = pageAction(
    () => this.rewardsFacade.loadMembership(this.facade.selectedCardDetails as CardDetail),
    { flow: privateCreditCards, next: 'rewards' },
  );
  /**
   * Runs for the card that current loads. The rewards are reset before the details are asked for,
   * because their answer may start a new membership load on the same rewards facade.
   */
  protected readonly current = currentCard(() => {
    this.rewardsFacade.reset();
    this.details.retry();
    if (this.offers(events.installmentPlans)) this.plans.retry();
  });

  /**
   * An obstacle takes the place of the usual facts: its fields are spread over the option, and
   * factsOf isn't called for that row. Without a loaded card there are no rows.
   */
  protected readonly rows = computed(() =>
    this.current.value()
      ? this.options().map((option): ManageRow => ({
          ...option,
          icon: icons[option.id],
          ...(option.obstacle ?? this.factsOf(option.id)),
        }))
      : [],
  );

  /**
   * For callers that run once a card is selected; options reads the facade itself because it must
   * cope with having none.
   */
  private get card(): Card {
    return this.facade.selectedCard as Card;
  }

  /**
   * The order of the branches is the rule. An obstacle comes first and runs the service that it
   * names, then a disabled row opens the overdue popup, and only a row with neither reaches its
   * own action.
   */
  protected goToNextStep(id: ManageRow['id'], card: Card): void {
    const details = this.details.value();
    // Tracked ahead of the branches, so a tap on the card limit counts even if an obstacle or
    // arrears stop it.
    if (id === events.cardLimit) this.attribution.track(CARD_LIMIT_TOKEN);
    const row = this.rows().find((one) => one.id === id);
    if (row?.obstacle) this.service.run(row.obstacle.service, card);
    else if (row?.isDisabled) this.overdue().openModal();
    else if (id === events.travelNotice || id === events.cardDelivery) this.service.run(id, card);
    else if (id === events.rewards) (!details || earnsPoints(details) ? this.openRewards : this.askForRewards).run();
    else if (id !== events.sadadReferenceNumber) this.send(id);
    else if (details?.sadadRefNumber) void this.copy(details.sadadRefNumber);
  }

  /** A plastic card has been delivered already, and a cashback card earns no points. */
  private options(): ManageRow[] {
    const card = this.facade.selectedCard;
    if (!card) return [];
    const table: readonly MenuOption<ManageRow['id']>[] = isPrimary(card)
      ? creditCardMenuOptions
      : supplementaryCardMenuOptions;
    const details = this.details.value();
    // The details win over the card's own flag once they have arrived. Case and blanks don't
    // matter here, so ' True ' counts as cashback, and a missing flag keeps the rewards row.
    const isCashback = (details?.isCashback ?? card.isCashback)?.trim().toLowerCase() === 'true';
    return manageOptionsOf(card, this.menuOptions.getAvailableFeatures(table))
      .filter(({ id }) => id !== events.rewards || !isCashback)
      .filter(({ id }) => id !== events.cardDelivery || !(details?.isPlastic ?? card.isPlastic));
  }

  /**
   * Asks the filtered options, so a service that was left out for this card isn't loaded either.
   */
  private offers(wanted: string): boolean {
    return this.options().some(({ id }) => id === wanted);
  }

  /**
   * Gives what a row shows beside its title. It reads signals, so the rows that call it are
   * computed anew when an answer arrives.
   */
  private factsOf(id: string): Partial<ManageRow> {
    const details = this.details.value();
    // Without a value there is no description, rather than a sentence with a gap in it.
    const line = (key: string, value: string | undefined) => ({
      description: value && this.translate.instant(key, { value }),
    });
    // Zero is a real answer and gets its text, while undefined means not known yet and gets none.
    // A count of 1234 is put into the text as "1,234".
    const counted = (key: string, count: number | undefined) => ({
      description:
        count === undefined ? undefined : this.wording.counted(key, count, { value: count.toLocaleString('en-US') }),
    });
    switch (id) {
      case events.cardLimit:
      case events.cardLimitSupplementary:
        return { description: this.wording.money(details?.cardLimit) };
      case events.cashAdvance:
        return line('private.creditCards.manage.cashAdvance', this.wording.money(details?.availableCashAdvance));
      case events.installmentPlans:
        // Finished or cancelled plans don't count: of three plans with one ACTIVE the row says
        // one.
        return counted('private.creditCards.manage.installmentPlans', this.plans.value()?.filter(isActivePlan).length);
      case events.rewards:
        // The rewards open on the membership, so the row leads on only once that has answered.
        return {
          ...counted(
            'private.creditCards.manage.points',
            this.membership.value() && this.rewardsFacade.totalRewardPoints,
          ),
          isFact: this.details.isLoading() || this.membership.isLoading(),
        };
      case events.insurance:
        // "No insurance" is claimed only when the details are there and name none. Before that the
        // second branch applies and, having no value, leaves the description empty.
        return details && !insuranceOf(details)
          ? { description: 'private.creditCards.manage.noInsurance' }
          : line(
              'private.creditCards.manage.insurance',
              details?.sheltraSubscriptionTitle || insuranceOf(details)?.replace('_', ' '),
            );
      case events.travelNotice:
        return { description: 'private.creditCards.manage.travelNotice' };
      case events.scheduledPayment:
        return line('private.creditCards.manage.scheduledPayment', this.wording.date(details?.dueDate));
      case events.sadadReferenceNumber:
        return { description: details?.sadadRefNumber, isFact: true };
      case events.phoneNumber:
      case events.phoneNumberSc:
        // Brings a local number into international form before it is formatted: 0512345678 and
        // 512345678 both become 966512345678. A number that already starts with 966 doesn't match
        // the pattern and stays as it is.
        return { description: mobileNumber(details?.mobileNumber1?.replace(/^0?(?=5\d{8}$)/, '966')) };
      default:
        return {};
    }
  }
}
