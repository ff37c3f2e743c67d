/*
 * Turns the notification endpoints into typed calls that share one base path. Each call hands its
 * method, relative path and options to `send`. Preferences, categories and periods are mapped to
 * records, the four searches go through `search` to become paged results, and the deleting and
 * marking calls pass the answer on as it comes. Paths with `/inApp` concern the inbox, the
 * matching ones without it the notices sent.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { CustomerNotificationHistory } from '#api/records/notifications/alerts';
import { CommunicationProductPreference } from '#api/records/notifications/preferences';
import { type ApiCallOptions, listOf, one, type PageCall } from '#core/http/json-request';
import { type PagedResult, PaginationUtil } from '#core/http/pagination-util';
import { RestApi } from '#core/http/rest-api';

/**
 * One page of notices, as the four searches return it.
 */
type Notices = Observable<PagedResult<CustomerNotificationHistory[]>>;

/** The notices that were sent, those in the inbox (`inApp`), and how the customer wants to be reached. */
@Injectable({ providedIn: 'root' })
export class NotificationCenterPrivateApi extends RestApi {
  private readonly paginationUtil = new PaginationUtil();
  /**
   * Has to stay above `productPreferences`: fields are set in order, and `twoPhase` is called
   * while the next one is set.
   */
  protected readonly path = '/private/v1/notificationCenter/notifications';

  readonly productPreferences = this.twoPhase(CommunicationProductPreference, '/product_preferences');

  getNotificationsInquireProductPreferences(options?: ApiCallOptions): Observable<CommunicationProductPreference> {
    return this.send('GET', '/inquire_product_preferences', options).pipe(map(one(CommunicationProductPreference)));
  }
  /**
   * Passes on the answer's JSON as unknown, so a caller has to check its shape before using it.
   */
  postNotificationsCustomerVerifyEmail(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/customer_verify_email', options).pipe(map(({ json }) => json));
  }
  postNotificationsCustomerVerifyEmailCode(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/customer_verify_email_code', options).pipe(map(({ json }) => json));
  }

  getNotificationsCategories(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/categories', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getNotificationsPeriods(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/periods', options).pipe(map(listOf(KeyDescriptionResponse)));
  }

  /**
   * Searches the notices sent. The inbox has its own search by date, with the same signature, so
   * the two are easily swapped without a type error.
   */
  getNotificationsSearchByDate(options: ApiCallOptions, page?: PageCall): Notices {
    return this.search('getNotificationsSearchByDate', '/search_by_date', options, page);
  }
  getNotificationsSearchByPeriod(options: ApiCallOptions, page?: PageCall): Notices {
    return this.search('getNotificationsSearchByPeriod', '/search_by_period', options, page);
  }
  /**
   * The placeholder in the path is filled from the options' params, so `messageId` has to be given
   * there.
   */
  deleteNotificationsByMessageId(options: ApiCallOptions): Observable<unknown> {
    return this.send('DELETE', '/{{messageId}}', options);
  }
  deleteNotificationsDeleteAll(options?: ApiCallOptions): Observable<unknown> {
    return this.send('DELETE', '/deleteAll', options);
  }

  getNotificationsInAppSearchByDate(options: ApiCallOptions, page?: PageCall): Notices {
    return this.search('getNotificationsInAppSearchByDate', '/inApp/search_by_date', options, page);
  }
  getNotificationsInAppSearchByPeriod(options: ApiCallOptions, page?: PageCall): Notices {
    return this.search('getNotificationsInAppSearchByPeriod', '/inApp/search_by_period', options, page);
  }
  putNotificationsInApp(options: ApiCallOptions): Observable<unknown> {
    return this.send('PUT', '/inApp', options);
  }
  /**
   * The ids travel in the body, so one call can mark several notices.
   */
  postNotificationsInAppMarkAsRead(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/inApp/markAsRead', options);
  }
  deleteNotificationsInAppByMessageId(options: ApiCallOptions): Observable<unknown> {
    return this.send('DELETE', '/inApp/{{messageId}}', options);
  }
  /**
   * Empties the inbox and needs no id. The similarly named `deleteNotificationsDeleteAll` goes to
   * the path without `/inApp`.
   */
  deleteNotificationsInAppDeleteAll(options?: ApiCallOptions): Observable<unknown> {
    return this.send('DELETE', '/inApp/deleteAll', options);
  }

  /**
   * `operation` has to be the name of the method that calls this, because it is handed to the
   * pagination together with `this`. The type rejects names that this class doesn't have, but not
   * the name of a different method: a copied search that keeps the old name still compiles.
   */
  private search(
    operation: keyof NotificationCenterPrivateApi,
    path: string,
    options: ApiCallOptions,
    page?: PageCall,
  ): Notices {
    // `page` is passed on as given, undefined included, so a caller can leave it out.
    return this.send('GET', path, options, page).pipe(
      map((answer) =>
        this.paginationUtil.getPagination('array', answer, operation, CustomerNotificationHistory, undefined, this),
      ),
    );
  }
}
