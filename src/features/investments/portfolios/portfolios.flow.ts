/*
 * Steers between the list of portfolios and a single one. Moving forward needs a selection in the
 * facade, which the list page sets before it sends its event.
 */
import { inject } from '@angular/core';

import { type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateTadawulPortfolioPage } from '../investments.flow-names';
import { TadawulPortfolioFacade } from './tadawul-portfolio.facade';

const { steps } = privateTadawulPortfolioPage;

@FlowOf(privateTadawulPortfolioPage)
export class PrivateTadawulPortfolioPageFlow extends FlowBase {
  private readonly facade = inject(TadawulPortfolioFacade);

  override start({ step }: FlowData): Promise<FlowAnswer> {
    // The second step can be asked for directly, but without a portfolio found in the facade it
    // would have nothing to show, so the flow starts at the list.
    const opensOne = step === steps.tradingAccount && this.facade.selectedPortfolio;
    return Promise.resolve({ name: opensOne ? steps.tradingAccount : steps.main, transition: Transition.Forward });
  }

  mainProcess({ name }: FlowEvent): void {
    if (name === steps.tradingAccount) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  tradingAccountProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.goBack(steps.main);
  }
}
