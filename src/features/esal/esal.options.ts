/*
 * Offers one menu option, identified by the step that pays invoices.
 */
import { menuOption } from '#shared/menu/menu-option';

import { privateActivateEsal } from './esal.flow-names';

export const esalMenuOptions = [menuOption({ id: privateActivateEsal.steps.invoicePayment })];
