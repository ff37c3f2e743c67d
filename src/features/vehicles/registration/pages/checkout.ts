import { computed, inject } from '@angular/core';

import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { toFailedPage } from '#shared/results/to-failed-page';

import { privateCarRegistration } from '../../vehicles.flow-names';
import { CarRegistrationFacade } from '../car-registration.facade';

/** What the two pages that pay have in common. The outcome page tells both a success and a failure. */
export function registrationCheckout() {
  const facade = inject(CarRegistrationFacade);
  const { payer } = facade.draft;
  const fees = pageLoad(() => facade.getFees({ isOrder: true }));
  const order = pageLoad(() => facade.prepareOrder());
  return {
    fees,
    order,
    payer,
    canPay: computed(() => !!payer.account() && !!order.value()?.vehicle),
    pay: pageAction(() => facade.patchIstemaraV2PrivateById(fees.value()!, order.value()!), {
      flow: privateCarRegistration,
      next: 'information',
      refused: toFailedPage('information'),
    }),
  };
}
