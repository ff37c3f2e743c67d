import { ErrorHandler, inject, Injectable } from '@angular/core';
import { catchError, map, type Observable, of } from 'rxjs';

import { HasORLAProductsPrivateApi } from './api/has-orla-products-private.api';

/** The first account of a customer who has none. */
@Injectable({ providedIn: 'root' })
export class ActivateAccountFacade {
  private readonly errorHandler = inject(ErrorHandler);
  private readonly productsApi = inject(HasORLAProductsPrivateApi);

  /** Whether the customer has an account in use. Without an answer the first one is offered: the bank checks again. */
  getIsAccountActivated(): Observable<boolean> {
    return this.productsApi.getHasORLAProductsPrivate().pipe(
      map((answer) => answer === true),
      catchError((failure: unknown) => {
        this.errorHandler.handleError(failure);
        return of(false);
      }),
    );
  }
}
