/*
 * Supplies the two addresses for a card order as `DeliveryAddress` records. The delivery address
 * is shared through `DeliveryAddressFacade`, while the national one is asked for anew and not
 * kept.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable, of, tap } from 'rxjs';

import { DeliveryAddress } from '#api/records/credit-cards/delivery';

import { DeliveryAddressFacade } from '../../address/delivery-address.facade';
import { UsersPrivateApi } from '../../customer/api/users-private.api';

/** Where a card can be sent. */
@Injectable({ providedIn: 'root' })
export class CardAddressesFacade {
  private readonly deliveryAddressFacade = inject(DeliveryAddressFacade);
  private readonly usersApi = inject(UsersPrivateApi);

  /** The address as it was edited for this order, else the one that the bank keeps. */
  getDeliveryAddress(): Observable<DeliveryAddress> {
    const facade = this.deliveryAddressFacade;
    // An address already held there is answered without a request, so an edit is not overwritten
    // by the bank's copy.
    if (facade.currentDeliveryAddress) return of(facade.currentDeliveryAddress);
    // The answer is kept for the next call; a failed request keeps nothing.
    return this.usersApi.getDeliveryAddress().pipe(tap((address) => (facade.currentDeliveryAddress = address)));
  }

  getNationalAddress(): Observable<DeliveryAddress> {
    // Only the field names change, so that both addresses can be shown alike.
    return this.usersApi.getNationalAddressOds().pipe(
      map(
        ({ basicNumber, street, district, city, postCode }) =>
          new DeliveryAddress({
            buildingNumber: basicNumber,
            streetName: street,
            neighborhood: district,
            city,
            postalCode: postCode,
          }),
      ),
    );
  }
}
