/*
 * Lists the menu options of the loan's details page; each id is also a step that detailsProcess
 * leads to.
 */
import { menuOption } from '#shared/menu/menu-option';

export const residentialFinanceDetailsMenuOptions = [
  menuOption({
    id: 'rfEarlySettlementSelectAccount',
    icon: 'handshake',
    text: 'private.residentialFinance.details.options.rfEarlySettlementSelectAccount',
  }),
  menuOption({ id: 'transactions', icon: 'list', text: 'private.residentialFinance.details.options.transactions' }),
];
