/*
 * Ties a menu option to the key of its state, its icon and its flows. The list builds its rows
 * from this table, and the hub's flow takes from it the names it may open. A new service thus
 * needs an entry here, a row in the menu options and a state from the facade.
 */
import type { FlowNames } from '#core/flows/journey';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';

import {
  E_SERVICE_IPS_FLOWS,
  E_SERVICE_SIMAH_FLOWS,
  E_SERVICE_VELTRA_FLOWS,
  eServiceAbsherAcivation,
  eServiceAbsherManagement,
  eservicePelixManage,
  eservicePelixRegister,
} from '../e-services.flow-names';
import { manage, register } from '../p2p/e-service-p2p.flow-names';

const { Absher, Ips, P2p, Pelix, Simah, VeltraToken } = MenuOptionIds.Settings.Panel2.E_services.Services;

/** Whether the customer is registered, for Pelix the number of codes. Nothing where the bank did not answer. */
export type EServiceStatusMap = Partial<
  Record<'Absher' | 'P2P' | 'IPS' | 'SiMAH' | 'VeltraToken', boolean> & { PELIX: number }
>;

/**
 * Both flows are required; a service with a single flow, such as Simah, names it twice.
 */
interface EService {
  /**
   * Has to be a key that the facade fills, or the row stays unknown and a tap just retries the
   * load.
   */
  readonly statusKey: keyof EServiceStatusMap;
  readonly icon: string;
  readonly registration: FlowNames;
  readonly management: FlowNames;
}

/** By the ids of their menu options. */
export const eServices: Readonly<Record<string, EService>> = {
  [Simah]: {
    statusKey: 'SiMAH',
    icon: 'chart-line',
    registration: E_SERVICE_SIMAH_FLOWS,
    management: E_SERVICE_SIMAH_FLOWS,
  },
  [Absher]: {
    statusKey: 'Absher',
    icon: 'government',
    registration: eServiceAbsherAcivation,
    management: eServiceAbsherManagement,
  },
  [Ips]: {
    statusKey: 'IPS',
    icon: 'bolt',
    registration: E_SERVICE_IPS_FLOWS.registration,
    management: E_SERVICE_IPS_FLOWS.manage,
  },
  [P2p]: { statusKey: 'P2P', icon: 'mobile', registration: register, management: manage },
  [Pelix]: {
    statusKey: 'PELIX',
    icon: 'qr-code',
    registration: eservicePelixRegister,
    management: eservicePelixManage,
  },
  [VeltraToken]: {
    statusKey: 'VeltraToken',
    icon: 'key',
    registration: E_SERVICE_VELTRA_FLOWS.activation,
    management: E_SERVICE_VELTRA_FLOWS.modification,
  },
};
