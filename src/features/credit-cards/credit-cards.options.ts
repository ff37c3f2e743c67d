/*
 * Lists what can be chosen for a credit card, for its supplementary cards, on the details page,
 * and when insurance or delivery is picked. In the two service tables each row joins a text key,
 * an event of `privateCreditCards` and a function code, while the codes given first count for the
 * whole table. The event becomes the row's id, which the manage page's rules compare and the
 * credit cards flow turns into a destination. The hub options have ids of their own instead, which
 * the details page maps to card services.
 */
import { menuOption } from '#shared/menu/menu-option';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { optionTable } from '#shared/menu/option-table';

import { privateCreditCards } from './credit-cards.flow-names';

const { events } = privateCreditCards;

/**
 * Both service tables share this code, and the statements row combines it with a second one.
 */
const CREDIT_CARDS = 'FUNC_LM_CREDIT_CARDS_WH';

/** The token of the attribution event that a tap on the limit's row sends. */
export const CARD_LIMIT_TOKEN = 'cclm00';

/**
 * The statements row stands in a table of its own because its leading codes differ from those of
 * the other rows; the spread joins both into one flat list, statements first. The flow's start
 * also consults this list before it opens the statements directly.
 */
export const creditCardMenuOptions = [
  ...optionTable(
    ['FUNC_LM_ESTAT', CREDIT_CARDS],
    [['private.creditCards.e_statement', events.estatements, 'FUNC_LM_ESTAT_CREDITACCDET']],
  ),
  ...optionTable(
    [CREDIT_CARDS],
    [
      ['private.creditCards.card_limit', events.cardLimit, 'FUNC_LM_CC_CHG_LIMIT'],
      ['private.creditCards.installment_plans', events.installmentPlans, 'FUNC_LM_CCSATIP'],
      ['private.creditCards.rewards', events.rewards, 'FUNC_LM_REWARDS'],
      ['private.creditCards.insurance', events.insurance, 'FUNC_LM_CC_INSURANCE'],
      ['private.creditCards.cash_advance', events.cashAdvance, 'FUNC_LM_CCCT'],
      ['private.creditCards.travel_notice', events.travelNotice, 'FUNC_LM_TRAVEL_NOTICE'],
      ['private.creditCards.scheduled_payment', events.scheduledPayment, 'FUNC_LM_CC_STANDING_ORDER'],
      ['private.creditCards.card_delivery', events.cardDelivery, 'FUNC_LM_CVCR'],
      ['private.creditCards.sadad_reference_number', events.sadadReferenceNumber, 'FUNC_LM_CC_SADAD_REF_NUMBER'],
      ['private.creditCards.phone_number', events.phoneNumber, 'FUNC_LM_UPDATE_CARD_MOBILE_NUMBER'],
    ],
  ),
];

/**
 * The limit and the phone number keep the codes of the main table but send events of their own. So
 * the same text `card_limit` leads to `creditCardLimit` for a credit card and to
 * `sccCardLimitChange` here. The travel notice uses one event for both.
 */
export const supplementaryCardMenuOptions = optionTable(
  [CREDIT_CARDS],
  [
    ['private.creditCards.card_limit', events.cardLimitSupplementary, 'FUNC_LM_CC_CHG_LIMIT'],
    ['private.creditCards.travel_notice', events.travelNotice, 'FUNC_LM_TRAVEL_NOTICE'],
    ['private.creditCards.phone_number', events.phoneNumberSc, 'FUNC_LM_UPDATE_CARD_MOBILE_NUMBER'],
  ],
);

// The bank has no codes of their own for the options below.

export const creditCardHubOptions = [
  menuOption({ id: 'VIEW_CARD_DETAILS', icon: 'card', text: 'private.creditCards.details.hub.view_card_details' }),
  menuOption({ id: 'VIEW_PIN', icon: 'eye', text: 'private.creditCards.details.hub.view_pin' }),
  menuOption({ id: 'CHANGE_PIN', icon: 'password', text: 'private.creditCards.details.hub.change_pin' }),
  menuOption({ id: 'ACTIVATE_CARD', icon: 'check-circle', text: 'private.creditCards.details.hub.activate_card' }),
  menuOption({ id: 'BLOCK_REISSUE', icon: 'block', text: 'private.creditCards.details.hub.block_reissue' }),
];

export const insuranceTypeOptions = [menuOption({ id: 'SHELTRA' }), menuOption({ id: 'SHELTRA_PLUS' })];

/**
 * Built from the shared ids, so a delivery method added there appears here too, in the order of
 * that object.
 */
export const deliveryMethodOptions = Object.values(MenuOptionIds.CreditCards.Dashboard.ApplyForCC.DeliveryMethod).map(
  (id) => menuOption({ id }),
);
