/*
 * Holds the credit cards that two sample customers begin with, and the role names of the area. The
 * card numbers matter beyond display: bookings and statements choose their count by them, so
 * changing 5200000000000015 would take away that card's long history. Cards 9 and 10 point to card
 * 0 through `primaryId`, which is how their bookings join its list.
 */
import type { Area } from '#stand-in/bank/area';

export const cards: Area['cards'] = {
  amal_01: [
    { id: 0, number: '5200000000000015', limit: 20_000, available: 15_149.25 },
    { id: 1, number: '5200000000000023', limit: 5_000, available: 12.5, isPlastic: false, isCashback: true },
    { id: 2, number: '5200000000000031', limit: 10_000, available: 9_400, status: 'FREEZE_TEMPORARY' },
    // 3 to 8 are her prepaid cards.
    { id: 9, number: '5200000000000049', limit: 5_000, available: 4_601.75, primaryId: 0 },
    { id: 10, number: '5200000000000056', limit: 20_000, available: 20_000, primaryId: 0 },
    { id: 11, number: '5200000000000064', limit: 8_000, available: 5_600, delinquentCode: '1' },
    { id: 12, number: '5200000000000072', limit: 8_000, available: 1_900, delinquentCode: '2' },
    { id: 13, number: '5200000000000080', limit: 15_000, available: 14_200, status: 'RISK_STOPPED' },
  ],
  basim02: [{ id: 1, number: '5200000000000221', limit: 15_000, available: 9_000 }],
};

export const roles: Area['roles'] = [
  {
    names: [
      'FUNC_LM_CCCT',
      'FUNC_LM_CCSATIP',
      'FUNC_LM_CC_CHG_LIMIT',
      'FUNC_LM_CC_INSURANCE',
      'FUNC_LM_CC_SADAD_REF_NUMBER',
      'FUNC_LM_CC_STANDING_ORDER',
      'FUNC_LM_CREDIT_CARDS_WH',
      'FUNC_LM_CVCR',
      'FUNC_LM_REWARDS',
      'FUNC_LM_TRAVEL_NOTICE',
      'FUNC_LM_UPDATE_CARD_MOBILE_NUMBER',
    ],
  },
  { names: ['FUNC_LM_ESTAT_CREDITACCDET'], except: ['basim02'] },
];
