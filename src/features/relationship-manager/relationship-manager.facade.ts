/*
 * Holds what is known about the customer's manager and the contact being arranged, and talks to
 * the bank about both. Pages fill the draft step by step, and performVideoCall turns it into one
 * request. To avoid booking a call twice, it counts the calls at the wanted moment before sending,
 * and gives the request helper a way to count again. Dates are compared as text cut to the minute,
 * so the differing forms the bank uses can be matched.
 */
import { inject, Injectable, signal } from '@angular/core';
import { catchError, filter, map, type Observable, of, switchMap, tap, timeout } from 'rxjs';

import { ActivityFile } from '#api/records/personal-info/details';
import { CustomerRelationshipManagerDetails } from '#api/records/relationship-manager/manager';
import {
  ContactMeVideoAction,
  CreateActivityRequest,
  type FeedbackAfterCallCodeResponse,
} from '#api/records/relationship-manager/video-calls';
import { READ_PATIENCE_MS } from '#core/records/lost-answer';
import { SingleRequests } from '#core/records/single-requests';
import { readDate, writeDate } from '#core/ui/date-text';
import { FileModel } from '#core/ui/file-model';
import { QuiDateTime } from '#kit/dates/values/date-time';
import { UsersPrivateApi } from '#shared/customer/api/users-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';
import { writeLocalDay } from '#shared/wording/bank-day';
import { type BankDate, readBankDate } from '#shared/wording/wording';

/** How many calls there were before, if the list did not come. */
const UNKNOWN = -1;

export type CommunicationType = 'CALLBACK' | 'VIDEO_CALL';

/** What the customer has chosen so far. */
export class ContactDraft {
  readonly communicationType = signal<CommunicationType | undefined>(undefined);
  /**
   * The object itself is fixed and its content changes. The form on the scheduling page holds a
   * reference to it, so it must not be swapped on its own.
   */
  readonly schedule: { date?: QuiDateTime } = {};
  readonly details: { platform?: string; description?: string; agree?: boolean } = {};
  readonly document = signal<FileModel | undefined>(undefined);
}

class RelationshipManagerState {
  readonly usersRmDetail = signal<CustomerRelationshipManagerDetails | undefined>(undefined);
  draft = new ContactDraft();
}

/** The customer's relationship manager, and the calls with them. */
@Injectable({ providedIn: 'root' })
export class RelationshipManagerFacade extends CustomerFacade<RelationshipManagerState> {
  private readonly requests = inject(SingleRequests);
  private readonly usersApi = inject(UsersPrivateApi);

  constructor() {
    super(() => new RelationshipManagerState());
  }

  get usersRmDetail(): CustomerRelationshipManagerDetails | undefined {
    return this.state.usersRmDetail();
  }
  get draft(): ContactDraft {
    return this.state.draft;
  }

  /** The manager's name stays: the settings show it. */
  forgetDraft(): void {
    // Replaces the whole draft instead of clearing it. A page that took parts of the old draft
    // when it was created keeps those, so this belongs before the pages of a new run.
    this.state.draft = new ContactDraft();
  }

  getUsersRmDetail(): Observable<CustomerRelationshipManagerDetails> {
    // Picked up before the request, so the answer goes to the state that was current when it was
    // asked for, even if this.state gives another one by then.
    const { usersRmDetail } = this.state;
    return this.usersApi.getRmDetails().pipe(tap((details) => usersRmDetail.set(details)));
  }

  /** The video calls of today and later, the next one first. */
  loadVideoCallDetails(): Observable<ContactMeVideoAction[]> {
    // A day without a time. Since the texts start with the year, their order is the order in time,
    // and "2099-11-09 00:00" sorts after the bare "2099-11-09". Calls of today therefore stay in
    // the list even when their hour has passed.
    const today = writeLocalDay(new Date());
    return this.usersApi
      .getRelationshipManagerVideocallDetails()
      .pipe(
        map((calls) =>
          calls
            .filter(({ dueDate }) => readBankDate(dueDate) && momentOf(dueDate) >= today)
            .sort((first, second) => momentOf(first.dueDate).localeCompare(momentOf(second.dueDate))),
        ),
      );
  }

  loadCallFeedbackCodes(): Observable<FeedbackAfterCallCodeResponse> {
    return this.usersApi.getRelationshipManagerCallFeedbackCodes();
  }

  requestCall(): Observable<unknown> {
    return this.usersApi.postRelationshipManagerVideocall({ body: new CreateActivityRequest({ type: 'CALLBACK' }) });
  }

  performVideoCall(): Observable<unknown> {
    const { details, schedule } = this.draft;
    const document = this.draft.document();
    // Built once, ahead of the count, so later changes to the draft don't reach a request already
    // under way. A moment of 5 March 2099, 14:30 is sent as "5/3/2099 14:30:00", with the seconds
    // fixed at zero.
    const body = new CreateActivityRequest({
      attachments: document?.file ? [attachmentOf(document)] : undefined,
      description: details.description,
      platform: details.platform,
      preferredDate: schedule.date && writeDate(readDate(schedule.date.getDate()), 'D/M/YYYY H:m:[00]'),
      type: 'VIDEO_CALL',
    });
    const moment = momentOf(schedule.date?.getDate());
    // Subscribed to in two places, first for the count before sending and again in find. The time
    // limit applies to both.
    const count$ = this.loadVideoCallDetails().pipe(
      timeout(READ_PATIENCE_MS),
      map((calls) => calls.filter(({ dueDate }) => momentOf(dueDate) === moment).length),
    );
    // The fallback is attached here and not to count$ itself, so a failed list gives -1 for the
    // first count, while in find the failure is passed on.
    return count$.pipe(
      catchError(() => of(UNKNOWN)), // a call can be asked for without the list
      switchMap((before) =>
        this.requests.send<unknown>({
          kind: 'video-call',
          subject: moment,
          send: () => this.usersApi.postRelationshipManagerVideocall({ body }),
          before,
          // Emits only if a call has been added at this moment. With 1 known, a count of 2 passes
          // and a count of 1 gives nothing. With -1 known, a count of 0 would be greater, so the
          // extra check for zero stops it.
          find: (known) =>
            count$.pipe(
              filter((count) => {
                // Without a first count, a call found now may have been there all along, so
                // neither yes nor no would be honest.
                if (known === UNKNOWN && count) throw new Error("Can't tell whether this call is the new one");
                return count > known && !!count;
              }),
            ),
        }),
      ),
    );
  }
}

/**
 * The common form for comparing, sorting and counting. Seconds are dropped, and a date without a
 * time counts as 00:00.
 */
const momentOf = (date?: BankDate) => writeDate(readBankDate(date), 'YYYY-MM-DD HH:mm');

/**
 * The name is cut at its first dot: "plan.pdf" becomes "plan", and "plan.v2.pdf" does too.
 */
const attachmentOf = ({ fileContent, fileName, mimeType }: FileModel) =>
  new ActivityFile({ base64File: fileContent, activityFileExt: mimeType, activityFileName: fileName.split('.')[0] });
