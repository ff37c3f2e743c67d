import { inject, Injectable } from '@angular/core';
import { catchError, defer, map, type Observable, of } from 'rxjs';

import type { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { NationalAddress, type NationalAddressODS } from '#api/records/personal-info/addresses';
import { askInto, loadInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';

import { UsersPrivateApi } from '../customer/api/users-private.api';
import { CustomerFacade } from '../session/customer-facade';

class DeliveryAddressState {
  readonly deliveryAddress = new FacadeStore<DeliveryAddress>();
  readonly nationalAddressOds = new FacadeStore<NationalAddressODS>();
  readonly loader = new Loader();
  currentDeliveryAddress?: DeliveryAddress;
  postedNationalAddress?: NationalAddress;
  city?: string;
  region?: string;
  street?: string;
}

/** Where the application under way sends something, and the address that the bank keeps for that. */
@Injectable({ providedIn: 'root' })
export class DeliveryAddressFacade extends CustomerFacade<DeliveryAddressState> {
  private readonly userPrivate = inject(UsersPrivateApi);

  constructor() {
    super(() => new DeliveryAddressState());
  }

  get loader() {
    return this.state.loader;
  }
  /** The address that the bank keeps. */
  get deliveryAddressResponse() {
    return this.state.deliveryAddress.toSecureResponse();
  }
  get nationalAddressOdsReponse() {
    return this.state.nationalAddressOds.toSecureResponse();
  }

  /** The address that this application uses; absent until somebody has loaded or edited one. */
  get currentDeliveryAddress(): DeliveryAddress | undefined {
    return this.state.currentDeliveryAddress;
  }
  set currentDeliveryAddress(address: DeliveryAddress | undefined) {
    this.state.currentDeliveryAddress = address;
  }

  /** A failure stays in the store: customers can type the address instead. */
  loadDeliveryAddress(): void {
    const { deliveryAddress, loader } = this.state;
    askInto(deliveryAddress, this.userPrivate.getDeliveryAddress(), loader).subscribe({ error: () => undefined });
  }

  /** The application's address, or else the bank's. Nothing after a failure: customers can type it instead. */
  findDeliveryAddress(): Observable<DeliveryAddress | undefined> {
    const { currentDeliveryAddress, deliveryAddress, loader } = this.state;
    if (currentDeliveryAddress) return of(currentDeliveryAddress);
    return askInto(deliveryAddress, this.userPrivate.getDeliveryAddress(), loader).pipe(
      catchError(() => of(undefined)),
    );
  }

  /** Changes the address that the bank keeps. */
  doUpdateDeliveryAddress(address: DeliveryAddress): Observable<void> {
    const update$ = this.userPrivate.putDeliveryAddress({ body: address });
    return this.state.loader.during(update$.pipe(map(() => undefined)));
  }

  // The address of the national address service

  get city(): string | undefined {
    return this.state.city;
  }
  set city(city: string | undefined) {
    this.state.city = city;
  }
  get region(): string | undefined {
    return this.state.region;
  }
  set region(region: string | undefined) {
    this.state.region = region;
  }
  get street(): string | undefined {
    return this.state.street;
  }
  set street(street: string | undefined) {
    this.state.street = street;
  }

  getNationalAddressOds(): void {
    const { nationalAddressOds, loader } = this.state;
    loadInto(nationalAddressOds, this.userPrivate.getNationalAddressOds(), loader);
  }

  /** The last one that was sent, or a new one, with the street, region and city as they are now. */
  currentNationalAddress(): NationalAddress {
    const { city, region, street, postedNationalAddress } = this.state;
    return Object.assign(postedNationalAddress ?? new NationalAddress({ alreadyExecuted: false }), {
      city,
      region,
      street,
    });
  }

  doPostNationalDeliveryAddress(): Observable<void> {
    const { state } = this;
    const post$ = defer(() => this.userPrivate.postNationalAddress({ body: this.currentNationalAddress() }));
    const keep = (address: NationalAddress) => void (state.postedNationalAddress = address);
    return state.loader.during(post$.pipe(map(keep)));
  }
}
