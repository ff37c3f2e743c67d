/*
 * Maps the events of the wealth cards to the flows they open. Most events carry a flow's name, but
 * a single portfolio is opened by an event named after a step.
 */
import { beneva, timeDeposit } from '#features/deposits/deposits.flow-names';
import {
  privateOrlacInvestment,
  privateTadawulPortfolioPage,
  privateWealthDashboard,
} from '#features/investments/investments.flow-names';
import { privateIpos, privateIpoSell, privateIpoSubscribe } from '#features/investments/ipos.flow-names';

import { byFlowName, type Destinations, toFlow } from '../../destination';

/**
 * Serves both as the event's name and as the step where the portfolio flow starts.
 */
const { tradingAccount } = privateTadawulPortfolioPage.steps;

/** Where an event about savings and investments leads. */
export const wealthDestinations: Destinations = {
  ...byFlowName(
    beneva,
    privateIpos,
    privateIpoSell,
    privateIpoSubscribe,
    privateOrlacInvestment,
    privateTadawulPortfolioPage,
    privateWealthDashboard,
    timeDeposit,
  ),
  [tradingAccount]: toFlow(privateTadawulPortfolioPage, () => ({ step: tradingAccount })),
};
