import { DashboardProductAction } from '#shared/menu/dashboard-product-action';
import { optionsOf } from '#shared/menu/option-table';

/** The products that the plus button can open. */
export const productOptions = optionsOf(DashboardProductAction);
