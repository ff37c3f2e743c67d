import { journey } from '#core/flows/journey';

import { publicErrors, publicInactiveAccount, somethingWentWrong } from './errors.flow-names';

const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

export const errorsJourney = journey(publicErrors, {
  flow: () => import('./errors.flow').then((m) => m.PublicErrorsFlow),
  texts,
  pages: {
    rootedPhone: () => import('./pages/rooted-phone/rooted-phone.component').then((m) => m.RootedPhoneViewComponent),
  },
});

export const inactiveAccountJourney = journey(publicInactiveAccount, {
  flow: () => import('./inactive-account.flow').then((m) => m.PublicInactiveAccountFlow),
  texts,
  pages: {
    inactiveAccount: () =>
      import('./pages/inactive-account/inactive-account.component').then((m) => m.InactiveAccountViewComponent),
  },
});

export const somethingWentWrongJourney = journey(somethingWentWrong, {
  flow: () => import('./something-went-wrong.flow').then((m) => m.SomethingWentWrongFlow),
  texts,
  pages: {
    error: () =>
      import('./pages/something-went-wrong/something-went-wrong.component').then(
        (m) => m.SomethingWentWrongViewComponent,
      ),
  },
});
