import { menuOption } from '#shared/menu/menu-option';

import { privateBuyGold, privateCollectGold, sellGold } from './gold.flow-names';

/** What can be done with a gold account. */
export const goldOptions = [
  menuOption({ id: privateBuyGold.flowName, icon: 'plus', text: 'private.goldAccount.dashboard.buttons.buy' }),
  menuOption({ id: sellGold.flowName, icon: 'minus', text: 'private.goldAccount.dashboard.buttons.sell' }),
  menuOption({
    id: privateCollectGold.flowName,
    icon: 'package',
    text: 'private.goldAccount.dashboard.buttons.collect',
  }),
];
