import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import type { PrivateUser } from '#api/records/common/user';
import { CustomerFacade } from '#shared/session/customer-facade';
import { LoginFacade } from '#shared/session/login.facade';

class PersonalInfoState {
  goToInternationalAddressStep = false;
}

/** What the bank knows of the customer. */
@Injectable({ providedIn: 'root' })
export class PersonalInfoFacade extends CustomerFacade<PersonalInfoState> {
  private readonly loginFacade = inject(LoginFacade);

  constructor() {
    super(() => new PersonalInfoState());
  }

  get getUserDetails$(): Observable<PrivateUser> {
    return this.loginFacade.userDataResponse.valueNotNull$;
  }

  /** Set by a transfer abroad: the flow then opens at the international address and ends after it. */
  get goToInternationalAddressStep(): boolean {
    return this.state.goToInternationalAddressStep;
  }
  set goToInternationalAddressStep(isWanted: boolean) {
    this.state.goToInternationalAddressStep = isWanted;
  }
}
