/** The customer's debit and prepaid cards. */
export const privateActivateDebitCard = {
  moduleName: 'private/debitCard',
  flowName: 'debitCard',
  steps: {
    cards: 'cards',
    details: 'details',
    changePinRestriction: 'changePinRestriction',
    manage: 'manage',
    limit: 'limit',
    success: 'success',
    link: 'link',
  },
} as const;

/** Cash without a card. */
export const emergencyCashManagement = {
  moduleName: 'private/emergency-cash',
  flowName: 'emergencyCashManagement',
  steps: {
    withdrawalAmount: 'withdrawalAmount',
    enterPin: 'enterPin',
    cancelWithdrawalSuccess: 'cancelWithdrawalSuccess',
    cancelWithdrawalFail: 'cancelWithdrawalFail',
  },
} as const;

/**
 * The flow name doubles as the id of a menu option, and `PrivateConfigureCardFlow` asks for that
 * same option, so a change reaches both flows.
 */
export const privateNewDebitCard = {
  moduleName: 'private/newDebitCard',
  flowName: 'newDebitCard',
  steps: {
    preview: 'preview',
    selectName: 'selectName',
    pinSetup: 'pinSetup',
    reEnterPin: 'reEnterPin',
    print: 'print',
    delivery: 'delivery',
    reviewDetails: 'reviewDetails',
    confirmation: 'confirmation',
  },
  closedToLinks: true,
} as const;

/**
 * The flow name is the short `stopCard`, unlike the constant and the module. That short name is
 * what the menu option and `CardServiceName` use.
 */
export const stopReissueCardManagement = {
  moduleName: 'private/stop-reissue-card',
  flowName: 'stopCard',
  steps: { selectReason: 'selectReason', stopCardReview: 'stopCardReview', stopCardSuccess: 'stopCardSuccess' },
  closedToLinks: true,
} as const;

/** Makes a new prepaid card usable. */
export const activateCardsManagement = {
  moduleName: 'private/activateCards',
  flowName: 'activateCards',
  steps: { expiryDate: 'expiryDate', cardActivated: 'cardActivated' },
  closedToLinks: true,
} as const;

/**
 * The step keys are longer than their values: `steps.prepaidCardTopUpInit` is the step `init`.
 */
export const prepaidCardTopUpManagement = {
  moduleName: 'private/prepaidCardTopUp',
  flowName: 'prepaidCardTopUp',
  steps: { prepaidCardTopUpInit: 'init', prepaidCardTopUpSuccess: 'success' },
  closedToLinks: true,
} as const;

/** Number, expiry date and CVV of a card. */
export const privateActivateCard = {
  moduleName: 'private/viewCardDetails',
  flowName: 'viewCardDetails',
  steps: { details: 'details' },
  events: { dashboard: 'dashboard' },
  closedToLinks: true,
} as const;

/**
 * Also the way to unfreeze: the obstacle shown for a frozen card leads to this flow.
 */
export const privateFreezeCard = {
  moduleName: 'private/cardFreeze',
  flowName: 'cardFreeze',
  steps: { first: 'first', init: 'init' },
  closedToLinks: true,
} as const;

/**
 * There is no menu option under this flow name. The options table has separate ids for the PIN of
 * a debit card and of a prepaid card, each with its own code.
 */
export const privateViewPin = {
  moduleName: 'private/viewPin',
  flowName: 'viewPin',
  steps: { main: 'main' },
  closedToLinks: true,
} as const;

/**
 * Like `viewPin`, it has no menu option under its own name, but it has a separate step for
 * success.
 */
export const privateAssignPin = {
  moduleName: 'private/assignPin',
  flowName: 'assignPin',
  steps: { main: 'main', success: 'success' },
  closedToLinks: true,
} as const;

/**
 * A flow apart from `stopReissueCardManagement`, in spite of the similar name. The menu option for
 * blocking or reissuing carries the id `stopCard`, not this one.
 */
export const reissueCardManagement = {
  moduleName: 'private/reissue-card',
  flowName: 'reissueCard',
  steps: { reissueCardReview: 'reissueCardReview', reissueCardSuccess: 'reissueCardSuccess' },
  closedToLinks: true,
} as const;

/** Turns a virtual card into a plastic one. */
export const cardDeliveryManagement = {
  moduleName: 'private/card-delivery',
  flowName: 'cardDelivery',
  steps: { cardDeliveryInit: 'init', cardDeliveryReview: 'review', cardDeliverySuccess: 'success' },
  closedToLinks: true,
} as const;

/**
 * Adding and deleting a notice each have a success step of their own. The short values, such as
 * `list`, repeat in other flows, so a step is only clear together with its flow.
 */
export const travelNoticeManagement = {
  moduleName: 'private/travel-notice',
  flowName: 'travelNotice',
  steps: {
    travelNoticeList: 'list',
    travelNoticeInit: 'init',
    travelNoticeInitSuccess: 'initSuccess',
    travelNoticeDeleteSuccess: 'deleteSuccess',
  },
  closedToLinks: true,
} as const;

/** A card that the bank has blocked by itself. */
export const privateBankTriggeredBlock = {
  moduleName: 'private/bankTriggeredBlock',
  flowName: 'bankTriggeredBlock',
  steps: { blockedCardOptions: 'blockedCardOptions', unblockSuccess: 'unblockSuccess' },
  events: { close: 'close', done: 'done' },
  closedToLinks: true,
} as const;

/** Sets up a debit card, for a kiosk or for delivery. */
export const privateConfigureCard = {
  moduleName: 'private/configureCard',
  flowName: 'configureCard',
  steps: { nameFormat: 'nameFormat', deliveryMethod: 'deliveryMethod', loading: 'loading', success: 'success' },
  events: { dashboard: 'dashboard' },
} as const;

/** The flows that work on one card. `CardServicesFacade` hands it over before one of them starts. */
export const cardServices = [
  activateCardsManagement,
  cardDeliveryManagement,
  prepaidCardTopUpManagement,
  privateActivateCard,
  privateAssignPin,
  privateBankTriggeredBlock,
  privateFreezeCard,
  privateViewPin,
  reissueCardManagement,
  stopReissueCardManagement,
  travelNoticeManagement,
] as const;

/**
 * The union of the flow names listed above, so `cardFreeze` is accepted and `newDebitCard` is not.
 * It relies on `as const` on the list and on each flow; without it the type would widen to plain
 * string.
 */
export type CardServiceName = (typeof cardServices)[number]['flowName'];
