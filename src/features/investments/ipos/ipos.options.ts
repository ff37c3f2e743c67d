import { menuOption } from '#shared/menu/menu-option';

export type IpoTab = 'SUBSCRIBE' | 'CAPITAL_INCREASE' | 'SELL';

/** The tabs of the IPO dashboard. No customer has the code for capital increases yet: their tab is empty. */
export const ipoMenuOptions = [
  menuOption({ id: 'SUBSCRIBE', text: 'private.ipoDashboard.tabs.SUBSCRIBE' }),
  menuOption({
    id: 'CAPITAL_INCREASE',
    text: 'private.ipoDashboard.tabs.CAPITAL_INCREASE',
    hasRoles: ['FUNC_LM_IPO_CAPITAL_INCREASE'],
  }),
  menuOption({ id: 'SELL', text: 'private.ipoDashboard.tabs.SELL' }),
];
