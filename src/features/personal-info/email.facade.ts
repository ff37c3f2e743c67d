import { inject, Injectable } from '@angular/core';
import { concatMap, map, Observable, of, tap } from 'rxjs';

import { MailRequest, MailResponse } from '#api/records/common/mail';
import { UsersPrivateApi } from '#shared/customer/api/users-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';

import { UpdateMailPrivateApi } from './api/update-mail-private.api';
import { EKYCInfoDataFacade } from './kyc/ekyc-info-data.facade';

const RESEND_SECONDS = 90;

export interface EmailInfo {
  email: string;
  recipientName?: string;
}

class EmailState {
  emailUpdated?: EmailInfo;
}

/** The seconds before another mail may be sent. A phone's clock may be wrong, so they never exceed the whole wait. */
export function secondsBeforeResend(lastRequest: string | undefined, now = Date.now()): number {
  const left = Math.ceil(RESEND_SECONDS - (now - Date.parse(lastRequest ?? '')) / 1000);
  return left > 0 ? Math.min(left, RESEND_SECONDS) : 0;
}

/** Changes and verifies the customer's email address. */
@Injectable({ providedIn: 'root' })
export class EmailFacade extends CustomerFacade<EmailState> {
  private readonly kycFacade = inject(EKYCInfoDataFacade);
  private readonly updateMailApi = inject(UpdateMailPrivateApi);
  private readonly usersApi = inject(UsersPrivateApi);

  constructor() {
    super(() => new EmailState());
  }

  /** The held record gets the address too, or its next confirmation would bring the old one back. */
  updateEmail(info: EmailInfo): Observable<unknown> {
    const { state } = this;
    return this.updateMailApi.putUpdateMail({ body: new MailRequest(info) }).pipe(
      tap(() => {
        state.emailUpdated = info;
        this.kycFacade.change({ personalInformation: { email: info.email } });
      }),
    );
  }

  /** The address that was just saved, or else the one on file. */
  getEmail(): Observable<EmailInfo> {
    if (this.state.emailUpdated) return of(this.state.emailUpdated);
    return this.kycFacade
      .loadKycidDataInformation()
      .pipe(
        map(({ personalInformation: person }) => ({ email: person?.email ?? '', recipientName: person?.firstName })),
      );
  }

  /** Answers the seconds before the next one may be sent. */
  sendVerificationMail(info: EmailInfo): Observable<number> {
    return this.usersApi.putSendVerificationMail({ body: new MailRequest(info) }).pipe(
      concatMap(() => this.mailVerificationInfo()),
      map(({ lastVerificationRequest }) => secondsBeforeResend(lastVerificationRequest)),
    );
  }

  mailVerificationInfo(): Observable<MailResponse> {
    return this.usersApi.getMailVerificationInfo();
  }

  /** Tells the bank that the customer followed the link, and answers whether the address counts as verified now. */
  completeVerificationMail(): Observable<boolean> {
    return this.kycFacade.loadKycidDataInformation().pipe(
      concatMap(({ personalInformation }) =>
        this.usersApi.putCompleteVerificationMail({ body: new MailRequest({ email: personalInformation?.email }) }),
      ),
      concatMap(() => this.mailVerificationInfo()),
      map(({ verified }) => verified === true),
    );
  }
}
