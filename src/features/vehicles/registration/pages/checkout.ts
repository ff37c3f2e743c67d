import { computed, inject } from '@angular/core';

import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { toFailedPage } from '#shared/results/to-failed-page';

import { privateCarRegistration } from '../../vehicles.flow-names';
import { CarRegistrationFacade, type RegistrationOrder } from '../car-registration.facade';

/** What the two pages that pay have in common. The outcome page tells both a success and a failure. */
export function registrationCheckout() {
  const facade = inject(CarRegistrationFacade);
  const { payer } = facade.draft;
  const order = pageLoad(() => facade.prepareOrder());
  return {
    order,
    payer,
    canPay: computed(() => !!payer.account() && !!order.value()?.vehicle),
    pay: pageAction(() => facade.patchIstemaraV2PrivateById(order.value() as RegistrationOrder), {
      flow: privateCarRegistration,
      next: 'information',
      refused: toFailedPage('information'),
    }),
  };
}
