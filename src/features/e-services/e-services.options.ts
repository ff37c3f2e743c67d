/*
 * Builds the menu tables for the list of e-services and for the token service; a row ties a text
 * key, an option id and a function code together. The IPS flows name their option by table and id.
 */
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { optionTable } from '#shared/menu/option-table';

const { Absher, Ips, P2p, Pelix, Simah, VeltraToken } = MenuOptionIds.Settings.Panel2.E_services.Services;
const { Activate, Change, Delete } = MenuOptionIds.Settings.Panel2.E_services.Veltra_token;

/**
 * A new row needs an entry under the same id in eServices, or the list has no flow to open for it.
 */
export const eServicesMenuOptions = optionTable(
  ['FUNC_LM_ESERVICES'],
  [
    ['private.e_services.services.simah', Simah, 'FUNC_LM_SIMAHREG'],
    ['private.e_services.services.absher', Absher, 'FUNC_LM_ABSHERACT'],
    ['private.e_services.services.ips', Ips, 'FUNC_LM_IPS_PROXY_ACC'],
    ['private.e_services.services.p2p', P2p, 'FUNC_LM_P2P_REG'],
    ['private.e_services.services.pelix', Pelix, 'FUNC_LM_PELIX'],
    ['private.e_services.services.veltra_token', VeltraToken, 'FUNC_LM_TOKEN'],
  ],
);

export const veltraTokenMenuOptions = optionTable(
  ['FUNC_LM_TOKEN'],
  [
    ['private.e_service_veltra.register.connect', Activate, 'FUNC_LM_ACTTOK'],
    ['private.e_service_veltra.change_token', Change, 'FUNC_LM_CHATOK'],
    ['private.e_service_veltra.delete_token', Delete, 'FUNC_LM_DETTOK'],
  ],
);
