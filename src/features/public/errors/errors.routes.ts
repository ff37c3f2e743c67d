import { flowRoutes } from '#core/flows/provide-flows';

import { publicErrors, publicInactiveAccount, somethingWentWrong } from './errors.flow-names';

export const errorsRoutes = flowRoutes(publicErrors, {
  rootedPhone: () => import('./pages/rooted-phone/rooted-phone.component').then((m) => m.RootedPhoneViewComponent),
});

export const inactiveAccountRoutes = flowRoutes(publicInactiveAccount, {
  inactiveAccount: () =>
    import('./pages/inactive-account/inactive-account.component').then((m) => m.InactiveAccountViewComponent),
});

export const somethingWentWrongRoutes = flowRoutes(somethingWentWrong, {
  error: () =>
    import('./pages/something-went-wrong/something-went-wrong.component').then(
      (m) => m.SomethingWentWrongViewComponent,
    ),
});
