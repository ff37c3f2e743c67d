import { Injectable } from '@angular/core';

import { PrepaidCreditCardApplication } from '#api/records/credit-cards/prepaid';
import { CardActivate } from '#api/records/credit-cards/services';
import { RestApi } from '#core/http/rest-api';

/** The second version only creates and confirms: a record and its receipt are read from the first. */
const readPath = '/private/v1/cards';

@Injectable({ providedIn: 'root' })
export class CardsV2PrivateApi extends RestApi {
  protected readonly path = '/private/v2/cards';

  readonly activations = this.twoPhase(CardActivate, '/activations', { readPath });
  readonly prepaidApplication = this.twoPhase(PrepaidCreditCardApplication, '/prepaid/application', { readPath });
}
