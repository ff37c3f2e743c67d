/*
 * Gathers the journeys of the feature areas into one flat list and hangs their routes below a
 * single parent that draws the private frame. An area may bring one journey or an array of them;
 * flat() levels both, so each takes one line in the list. The list is built once, when this module
 * loads, and routesOf turns it into child routes. The import below binds no name and runs only for
 * its effect; standing first, it is evaluated before the feature modules that follow.
 */
import '#api/records/paged-records';

import type { Routes } from '@angular/router';

import { type Journey, routesOf } from '#core/flows/journey';
import { accountsArea } from '#features/accounts/accounts.area';
import { creditCardsArea } from '#features/credit-cards/credit-cards.area';
import { dashboardJourney } from '#features/dashboard/dashboard.journey';
import { debitCardsArea } from '#features/debit-cards/debit-cards.area';
import { depositsArea } from '#features/deposits/deposits.area';
import { eServicesArea } from '#features/e-services/e-services.area';
import { esalJourney } from '#features/esal/esal.journey';
import { faqJourney } from '#features/faq/faq.journey';
import { goldArea } from '#features/gold/gold.area';
import { governmentArea } from '#features/government/government.area';
import { residentialFinanceJourney } from '#features/home-finance/home-finance.journey';
import { incidentsArea } from '#features/incidents/incidents.area';
import { investmentsArea } from '#features/investments/investments.area';
import { autoLeaseArea } from '#features/leases/leases.area';
import { lendingArea } from '#features/lending/lending.area';
import { mergedBankArea } from '#features/merged-bank/merged-bank.area';
import { notificationsArea } from '#features/notifications/notifications.area';
import { personalFinanceArea } from '#features/personal-finance/personal-finance.area';
import { personalInfoArea } from '#features/personal-info/personal-info.area';
import { relationshipManagerJourney } from '#features/relationship-manager/relationship-manager.journey';
import { rewardsJourney } from '#features/rewards/rewards.journey';
import { sadadArea } from '#features/sadad/sadad.area';
import { settingsArea } from '#features/settings/settings.area';
import { takafulJourney } from '#features/takaful/takaful.journey';
import { transfersArea } from '#features/transfers/transfers.area';
import { vehiclesArea } from '#features/vehicles/vehicles.area';
import { deliveryAddressEditJourney } from '#shared/address/delivery-address-edit.journey';

import { PrivateComponent } from './private.component';

/** Everything behind the login: a line for each feature area, in the order of the alphabet. */
// prettier-ignore
export const privateJourneys: readonly Journey[] = [
  accountsArea,
  autoLeaseArea,
  creditCardsArea,
  dashboardJourney,
  debitCardsArea,
  deliveryAddressEditJourney,
  depositsArea,
  esalJourney,
  eServicesArea,
  faqJourney,
  goldArea,
  governmentArea,
  incidentsArea,
  investmentsArea,
  lendingArea,
  mergedBankArea,
  notificationsArea,
  personalFinanceArea,
  personalInfoArea,
  relationshipManagerJourney,
  residentialFinanceJourney,
  rewardsJourney,
  sadadArea,
  settingsArea,
  takafulJourney,
  transfersArea,
  vehiclesArea,
].flat();

/**
 * The empty path takes nothing from the URL, so the children match against the same remaining
 * segments, and PrivateComponent stays while the router moves between them. Angular takes the
 * first route that matches: if two journeys claimed one path, the earlier route in the result of
 * routesOf would win.
 */
export const privateRoutes: Routes = [
  { path: '', component: PrivateComponent, children: routesOf(privateJourneys, 'private') },
];
