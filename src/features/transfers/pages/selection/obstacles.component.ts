/*
 * Works out what stands between a tapped payee and the next page, then opens one sheet after
 * another until nothing is left. `payTo` starts the walk: it handles the obstacles that end it,
 * stores the payee in the draft, and calls `goOn`, which each settled sheet calls again with its
 * own name. Charities leave for their own flow instead. The list of obstacles is kept between
 * these calls, so a new tap replaces it.
 */
import { ChangeDetectionStrategy, Component, computed, inject, output, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { Account } from '#api/records/accounts/account';
import { Amount } from '#api/records/common/amount';
import { Beneficiary } from '#api/records/transfers/beneficiary';
import { DonationBeneficiary } from '#api/records/transfers/donations';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';
import { QuestionComponent } from '#shared/results/question.component';

import { UpdateInternationalAddressPopupComponent } from '../../beneficiaries/update-international-address-popup.component';
import { nameOrNumberOf } from '../../beneficiary-facts';
import { CharityFacade } from '../../charity/charity.facade';
import { privateCharity } from '../../charity/charity.flow-names';
import { TransfersFacade } from '../../transfers.facade';
import { privateTransfers } from '../../transfers.flow-names';
import { DailyLimitHubComponent } from './daily-limit-hub.component';
import { isOverLimit, type Obstacle, obstaclesTo } from './obstacles';
import { type Payee } from './payee';
import { RelationshipSelectComponent } from './relationship-select.component';

/** Leads from a payee to the next page, through the sheets of all that stands between them. */
@Component({
  selector: 'app-obstacles',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DailyLimitHubComponent,
    GenericHubContainerComponent,
    GenericInfoModalComponent,
    QuestionComponent,
    QuiButtonModule,
    RelationshipSelectComponent,
    TranslatePipe,
    UpdateInternationalAddressPopupComponent,
  ],
  host: { hidden: '' },
  templateUrl: './obstacles.component.html',
})
export class ObstaclesComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly charityFacade = inject(CharityFacade);
  private readonly dailyLimitHub = viewChild.required(DailyLimitHubComponent);
  private readonly donationWrongCurrencyModal = viewChild.required(GenericInfoModalComponent);
  private readonly internationalAddressPopup = viewChild.required(UpdateInternationalAddressPopupComponent);
  private readonly relationshipSelectHub = viewChild.required(GenericHubContainerComponent);
  private readonly currencyQuestion = viewChild.required(QuestionComponent);

  /** Nobody can pay this beneficiary before the activation. */
  readonly inactive = output<Beneficiary>();

  protected readonly draft = inject(TransfersFacade).draft;
  /** In full; without it the customer's own name for them. */
  protected readonly beneficiaryName = computed(
    () => this.draft.selectedBeneficiary()?.name || nameOrNumberOf(this.draft.selectedBeneficiary()),
  );
  private ahead: Obstacle[] = [];

  /** Asks for a lower amount where the limit doesn't allow it. */
  checkDailyLimit(available?: Amount): boolean {
    // An unknown limit, or one in another currency than the amount, doesn't count as exceeded, so
    // the result is then true and no sheet opens.
    const isOver = isOverLimit(this.draft.paymentAmount(), available);
    if (isOver) this.dailyLimitHub().open(available);
    return !isOver;
  }

  payTo(payee: Payee['source'], available?: Amount): void {
    // Computed from the amount at the moment of the tap; a change of the amount afterwards takes
    // effect with the next tap.
    this.ahead = obstaclesTo(payee, this.draft.paymentAmount(), available);
    // Looking at the first entry is enough, since `obstaclesTo` returns each of these three alone.
    // Any other entry is left to `goOn`.
    switch (this.ahead[0]) {
      case 'dailyLimit':
        return this.dailyLimitHub().open(available);
      case 'riyalsOnly':
        return void this.donationWrongCurrencyModal().open();
      case 'activation':
        // The cast holds because `obstaclesTo` reports this obstacle for beneficiaries alone.
        return this.inactive.emit(payee as Beneficiary);
    }
    if (payee instanceof DonationBeneficiary) return this.donateTo(payee);
    // The draft must have the payee before `goOn`: the sheets take the name from it, and choosing
    // clears the relationship, which would wipe a code set earlier.
    if (payee instanceof Account) this.draft.chooseOwnAccount(payee);
    else this.draft.choose(payee);
    this.goOn();
  }

  /** Takes the chosen payee to the obstacle behind the settled one or, after the last, to the details. */
  protected goOn(settled?: Obstacle): void {
    // For somebody abroad paid in another currency the list is address, relationship, currency.
    // Without an argument the walk starts at 0; settling the address gives 0 + 1, the
    // relationship; settling the currency gives 3, past the end, and the details page opens.
    const next = settled ? this.ahead.indexOf(settled) + 1 : 0;
    switch (this.ahead[next]) {
      case 'address':
        // The walk goes on when the popup's check emits; until then the customer stays here.
        this.internationalAddressPopup()
          .validateAddress()
          .subscribe(() => this.goOn('address'));
        break;
      case 'relationship':
        return this.relationshipSelectHub().openHub();
      case 'currency':
        return this.currencyQuestion().open();
      case undefined:
        this.activeFlow.sendEvent({ name: privateTransfers.steps.detailsPage });
    }
  }

  /**
   * The code is stored before moving on, because the next step may already be the details page.
   */
  protected setRelationship(code?: string): void {
    this.draft.relationship = code;
    this.relationshipSelectHub().closeHub();
    this.goOn('relationship');
  }

  private donateTo(charity: DonationBeneficiary): void {
    this.draft.choose(undefined); // an own account that was tapped before can pay again
    // Has to follow the reset above, which would otherwise clear what the donation sets in the
    // draft.
    this.charityFacade.startDonation(charity, this.draft);
    this.activeFlow.sendEvent({ name: privateCharity.flowName });
  }
}
