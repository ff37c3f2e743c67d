import { menuOption } from '#shared/menu/menu-option';

export const residentialFinanceDetailsMenuOptions = [
  {
    id: 'rfEarlySettlementSelectAccount',
    icon: 'handshake',
    text: 'private.residentialFinance.details.options.rfEarlySettlementSelectAccount',
  },
  { id: 'transactions', icon: 'list', text: 'private.residentialFinance.details.options.transactions' },
].map(menuOption);
