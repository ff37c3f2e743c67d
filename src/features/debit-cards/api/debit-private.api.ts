import { Injectable } from '@angular/core';

import { DebitCardShowPin } from '#api/records/debit-cards/services';
import { RestApi } from '#core/http/rest-api';

/** The PIN of a debit card, which the bank keeps apart from the card's other services. */
@Injectable({ providedIn: 'root' })
export class DebitPrivateApi extends RestApi {
  protected readonly path = '/private/v1/debit/cards';

  readonly showPins = this.twoPhase(DebitCardShowPin, '/showPins');
}
