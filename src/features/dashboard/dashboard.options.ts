import { optionsOf } from '#shared/menu/option-table';

import { DashboardProductAction } from './dashboard.types';

/** The products that the plus button can open. */
export const productOptions = optionsOf(DashboardProductAction);
