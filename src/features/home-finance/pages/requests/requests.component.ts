/*
 * Lets the customer pick one of three kinds of request and sends the flow on to it. The id of each
 * kind is itself a step name, so the choice can be sent as the event without a table in between.
 * The loan's name is read from the facade once, when the page is created.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { accountName } from '#shared/accounts/account-row';
import { PageComponent } from '#shared/page/page.component';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';

import { ResidentialFinanceFacade } from '../../home-finance.facade';
import { privateResidentialFinance } from '../../home-finance.flow-names';

const { steps } = privateResidentialFinance;

/** What the customer wants from the bank about this loan. */
@Component({
  selector: 'app-residential-finance-requests',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, ChoicePanelComponent, PageComponent, TranslatePipe],
  templateUrl: './requests.component.html',
})
export class ResidentialFinanceRequestsComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Without a selected loan accountName gets undefined. A loan selected later would not change
   * this name.
   */
  protected readonly loanName = accountName(inject(ResidentialFinanceFacade).selectedLoanDetails?.loan);
  /**
   * Holds the id of the chosen kind. It is sent as it stands, so a choice has to be made before
   * confirm() runs.
   */
  protected readonly selected = signal('');
  protected readonly terms = new QuiCheckboxFieldModel();
  /**
   * A new entry needs an id that the flow takes as an event. Choosing the general documents, for
   * instance, makes confirm() send steps.generalDocuments.
   */
  protected readonly types = [
    {
      id: steps.authorizationLetter,
      title: 'private.residentialFinance.requests.selectType.authorizationLetter.title',
      description: 'private.residentialFinance.requests.selectType.authorizationLetter.description',
    },
    {
      id: steps.generalDocuments,
      title: 'private.residentialFinance.requests.selectType.generalDocuments.title',
      description: 'private.residentialFinance.requests.selectType.generalDocuments.description',
    },
    {
      id: steps.download,
      title: 'private.residentialFinance.requests.selectType.download.title',
      description: 'private.residentialFinance.requests.selectType.download.description',
    },
  ];

  protected confirm(): void {
    this.activeFlow.sendEvent({ name: this.selected() });
  }
}
