import { inject } from '@angular/core';

import { LoginFacade } from '../session/login.facade';

/** The customer's name, as the line above each account of the picker. For a field of a page. */
export function holderCaption(login = inject(LoginFacade)): () => string {
  return () => login.userDataResponse.value?.fullName ?? '';
}
