/*
 * Finds the flow that an event about savings and investments opens, by looking up the event's name
 * in a fixed table. A name that the table does not hold gives undefined, so the caller has to
 * allow for that.
 */
import type { FlowEvent } from '#core/flows/flow-events';
import { beneva, timeDeposit } from '#features/deposits/deposits.flow-names';
import {
  privateOrlacInvestment,
  privateTadawulPortfolioPage,
  privateWealthDashboard,
} from '#features/investments/investments.flow-names';
import { privateIpos, privateIpoSell, privateIpoSubscribe } from '#features/investments/ipos.flow-names';

import { type Destination, toFlow } from './destination';

const { tradingAccount } = privateTadawulPortfolioPage.steps;

/**
 * Here `toFlow` starts a flow with empty data unless told otherwise, so the event's data reaches
 * `privateIpos` alone. The portfolio flow has two entries: its own name opens it without a step,
 * `tradingAccount` opens it at that step.
 */
const destinations: Readonly<Record<string, Destination>> = {
  [privateWealthDashboard.flowName]: toFlow(privateWealthDashboard),
  [privateOrlacInvestment.flowName]: toFlow(privateOrlacInvestment),
  [privateIpos.flowName]: toFlow(privateIpos, ({ data }) => data ?? {}),
  [privateIpoSubscribe.flowName]: toFlow(privateIpoSubscribe),
  [privateIpoSell.flowName]: toFlow(privateIpoSell),
  [beneva.flowName]: toFlow(beneva),
  [timeDeposit.flowName]: toFlow(timeDeposit),
  [privateTadawulPortfolioPage.flowName]: toFlow(privateTadawulPortfolioPage),
  [tradingAccount]: toFlow(privateTadawulPortfolioPage, () => ({ step: tradingAccount })),
};

/** Where an event about savings and investments leads. */
export const wealthDestination = ({ name }: FlowEvent): Destination | undefined => destinations[name];
