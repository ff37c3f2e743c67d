/*
 * Gathers the menu options of the personal finance dashboard in one list and holds the attribution
 * tokens of the two applications. The facade passes the list along with an option id to learn
 * whether a feature is enabled. The token groups share many event names but no token, so an event
 * has to be looked up in the group of its own application.
 */
import { menuOption } from '#shared/menu/menu-option';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';

const { Buttons, Others, PreviewDocuments } = MenuOptionIds.Finance.Dashboard.PersonalFinance;

/**
 * The groups are merged by key before the ids are read: if two groups had the same key, only the
 * id of the later one would remain.
 */
export const personalFinanceDashboardMenuOptions = Object.values({ ...Others, ...Buttons, ...PreviewDocuments }).map(
  (id) => menuOption({ id }),
);

/** The tokens of events in the bank's attribution account. */
export const attributionTokens = {
  apply: 'pfap01',
  applyFromOffer: 'pfap02',
  NEW_PF: {
    aboutYouWithSalary: 'pfnw01',
    aboutYouWithoutSalary: 'pfnw02',
    aboutYouNextWithSalary: 'pfnw03',
    aboutYouNextWithoutSalary: 'pfnw04',
    simahConsent: 'pfnw05',
    expensesOpened: 'pfnw06',
    eligibilityRequested: 'pfnw07',
    expensesConfirmed: 'pfnw08',
    termsAccepted: 'pfnw09',
    reviewConfirmed: 'pfnw10',
    documents: 'pfnw11',
    documentsPreApproved: 'pfnw12',
    signed: 'pfnw13',
    signedPreApproved: 'pfnw14',
  },
  PF_TOPUP: {
    calculated: 'pftu01',
    applyWithoutSettlement: 'pftu02',
    applyWithSettlement: 'pftu03',
    salaryChosen: 'pftu04',
    simahConsent: 'pftu05',
    expensesOpened: 'pftu06',
    eligibilityRequested: 'pftu07',
    expensesConfirmed: 'pftu08',
    termsAccepted: 'pftu09',
    eligibleShown: 'pftu10',
    documents: 'pftu11',
    documentsPreApproved: 'pftu12',
    signed: 'pftu13',
    signedPreApproved: 'pftu14',
  },
} as const;
