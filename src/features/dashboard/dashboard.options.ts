import { menuOption } from '#shared/menu/menu-option';

import { DashboardProductAction } from './dashboard.types';

/** The products that the plus button can open. */
export const productOptions = Object.values(DashboardProductAction).map((id) => menuOption({ id }));
