/*
 * Lets the customer choose between a delivery and collecting the card, and shows the address for a
 * delivery. The choice lives in the draft, so it is still there when the customer returns. On
 * going on, the address is written to the draft and the flow is sent to the step that fits.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { AddressLinesComponent } from '#shared/address/address-lines.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';

import { privateCarRegistration } from '../../vehicles.flow-names';
import { editDeliveryAddress } from '../address/edit-delivery-address.flow-names';
import { CarRegistrationFacade } from '../car-registration.facade';
import { CarRegistrationIssueType } from '../registration-draft';

const { steps } = privateCarRegistration;

/** How the customer gets the new card. */
@Component({
  selector: 'app-car-registration-select-issue-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AddressLinesComponent, ChoicePanelComponent, LoadingComponent, PageComponent, TranslatePipe],
  templateUrl: './select-issue.component.html',
})
export class CarRegistrationSelectIssueViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(CarRegistrationFacade);

  protected readonly draft = this.facade.draft;
  /**
   * A template cannot reach an import, so the enum is offered as a field.
   */
  protected readonly issues = CarRegistrationIssueType;
  protected readonly selectedMethod = this.draft.selectedRegistrationIssue;
  /**
   * After an edit, a new load gets the changed address, because findAddress returns the one held
   * in PersonalInfoFacade first.
   */
  protected readonly address = pageLoad(() => this.facade.findAddress());
  /**
   * A delivery needs an address with a city; another method is enough by itself, and no choice at
   * all gives false.
   */
  protected readonly canGoOn = computed(() =>
    this.selectedMethod() === this.issues.DELIVER_TO_ME ? !!this.address.value()?.city : !!this.selectedMethod(),
  );

  protected edit(): void {
    this.activeFlow.sendEvent({ name: editDeliveryAddress.flowName });
  }

  protected goOn(): void {
    // Written before the event, since the following pages take fees and request from the draft.
    // The address can be missing when it is not needed, hence the empty object.
    this.draft.deliverTo(this.address.value() ?? {});
    // Matters for a lost card alone: self service leads to the form, a delivery to the report. A
    // renewal goes to review with either method.
    const afterLoss = this.selectedMethod() === this.issues.SELF_SERVICE ? steps.registrationForm : steps.statusReport;
    this.activeFlow.sendEvent({ name: this.draft.isRenewal ? steps.review : afterLoss });
  }
}
