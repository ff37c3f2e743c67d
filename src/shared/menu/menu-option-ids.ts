import { constants } from '#core/records/constants';

/** The ids of menu options that open no flow of their own, by area, screen and group. */
export const MenuOptionIds = {
  Dashboard: {
    /** What a customer of the merged bank can bring over. */
    Tundra: constants(
      'ActivateAccount',
      'ActivateCard',
      'ActivateBeneficiary',
      'ActivateStandingOrder',
      'CommonCustomerMandatory',
    ),
    Footer: constants('Accounts', 'Transfers', 'Payments', 'Cards', 'Settings'),
  },
  Accounts: {
    Dashboard: {
      Buttons: constants('Transfers', 'Cards'),
      HubOptions: constants(
        'HideBalance',
        'EditName',
        'CopyDetails',
        'ShowTransferButton',
        'ShowCardsButton',
        'ShowMoreActionsButton',
      ),
    },
    Details: {
      Transactions: { TransactionCancel: constants('Swift', 'Sarie') },
    },
    Cards: {
      Pin: constants('ViewDebitPin', 'ViewPrepaidPin', 'ChangeDebitPin', 'ChangePrepaidPin'),
      ViewCard: constants('ViewDebit', 'ViewPrepaid'),
      ViewDetails: constants('ViewDebitDetails', 'ViewPrepaidDetails'),
      NewCard: { NewCardType: constants('NewPrepaid', 'NewDebit') },
      CardLimit: constants('DebitCardLimitPos', 'DebitCardEcomerce', 'DebitCardLimitEcomerce'),
    },
  },
  CreditCards: { Dashboard: { ApplyForCC: { DeliveryMethod: constants('SaudiPost', 'Kiosk') } } },
  Finance: {
    Dashboard: {
      Autolease: { Others: constants('Main', 'ApplyForAL'), Buttons: constants('Drivers', 'Pay') },
      PersonalFinance: {
        Others: constants('Main', 'ApplyForPF'),
        Buttons: constants('TopUp', 'CallBackNew', 'CallBackTopUp'),
        PreviewDocuments: constants('SellCommodities'),
      },
      ResidentialFinance: { Others: constants('Main', 'ApplyForRF'), Buttons: constants('Requests') },
    },
  },
  Transfers: {
    Kinds: constants('Own', 'Bank', 'Local', 'International', 'Fleet', 'Charity'),
    StandingOrders: constants('own', 'bank', 'local', 'international', 'fleet', 'charity'),
    Beneficiaries: {
      Add: constants('AddBeneficiary'),
      PayOnce: constants('PayIbanOnce'),
      Manage: constants('Rename', 'Remove'),
      HubOptions: constants('Activate_ORLA', 'Activate_Local', 'Activate_Int', 'Activate_FP', 'Activate_Charity'),
    },
  },
  Payments: { Dashboard: { Sadad: { MobileRecharge: { EditName: 'editMobileName' } } } },
  Settings: {
    Panel2: {
      E_services: {
        Services: constants('Simah', 'Absher', 'Ips', 'P2p', 'Pelix', 'VeltraToken'),
        Veltra_token: constants('Activate', 'Change', 'Delete'),
      },
    },
  },
  Wealth: {
    Dashboard: {
      Others: constants('GoToFunds', 'GoToTadawul', 'GoToIpos', 'GoToBeneva', 'GoToTimeDeposit', 'GoToActivateWealth'),
    },
  },
} as const;

/** The one option that only some phones know. */
export const ADD_TO_APPLE_WALLET = 'add_to_apple_wallet';
