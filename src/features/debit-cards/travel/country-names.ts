import type { TranslateService } from '@ngx-translate/core';

import type { TravelCountry } from '#api/records/credit-cards/travel-notices';

/** "France, Italy", with the comma of the customer's language. */
export const countryNames = (countries: readonly TravelCountry[] | undefined, translate: TranslateService): string =>
  (countries ?? []).map(({ code, name }) => name || code).join(translate.instant('private.travelNotice.separator'));
