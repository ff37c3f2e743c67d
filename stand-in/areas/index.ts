import type { Area } from '#stand-in/bank/area';

import { accountsArea } from './accounts/index.ts';
import { commonArea } from './common/index.ts';
import { creditCardsArea } from './credit-cards/index.ts';
import { debitCardsArea } from './debit-cards/index.ts';
import { depositsArea } from './deposits/index.ts';
import { eServicesArea } from './e-services/index.ts';
import { esalArea } from './esal/index.ts';
import { goldArea } from './gold/index.ts';
import { governmentArea } from './government/index.ts';
import { homeFinanceArea } from './home-finance/index.ts';
import { incidentsArea } from './incidents/index.ts';
import { investmentsArea } from './investments/index.ts';
import { leasesArea } from './leases/index.ts';
import { mergedBankArea } from './merged-bank/index.ts';
import { notificationsArea } from './notifications/index.ts';
import { personalFinanceArea } from './personal-finance/index.ts';
import { personalInfoArea } from './personal-info/index.ts';
import { publicArea } from './public/index.ts';
import { relationshipManagerArea } from './relationship-manager/index.ts';
import { rewardsArea } from './rewards/index.ts';
import { sadadArea } from './sadad/index.ts';
import { settingsArea } from './settings/index.ts';
import { takafulArea } from './takaful/index.ts';
import { transfersArea } from './transfers/index.ts';
import { vehiclesArea } from './vehicles/index.ts';

/** Every feature area that the bank serves. */
export const areas: readonly Area[] = [
  accountsArea,
  commonArea,
  creditCardsArea,
  debitCardsArea,
  depositsArea,
  eServicesArea,
  esalArea,
  goldArea,
  governmentArea,
  homeFinanceArea,
  incidentsArea,
  investmentsArea,
  leasesArea,
  mergedBankArea,
  notificationsArea,
  personalFinanceArea,
  personalInfoArea,
  publicArea,
  relationshipManagerArea,
  rewardsArea,
  sadadArea,
  settingsArea,
  takafulArea,
  transfersArea,
  vehiclesArea,
];
