import { ErrorHandler, inject, Injectable, signal } from '@angular/core';
import { catchError, of, take } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { errorBody, isRefusal } from '#core/http/response';
import { AppStoreService } from '#shared/storage/app-store.service';

import { resetPassword } from '../reset-password/reset-password.flow-names';

/** The user names of up to two failed logins in a row on this phone. */
interface LoginAttempts {
  loginAttempt1: string;
  loginAttempt2: string | null;
}

/** Codes with which the bank refuses a user name, a password or a PIN; no other failure counts as a try. */
const WRONG_SECRET = ['mwexception', 'exception'];
/** The detail with which it takes no more tries, on whichever phone the earlier ones were made. */
const LOCKED = 'USER_LOCKED';

const TRIES_LEFT = [
  '',
  'public.auth.components.loginCTA.youHave2MoreTries',
  'public.auth.components.loginCTA.youHave1MoreTry',
];

/** What the bank's refusal says about a password or a PIN; nothing for a failure of another kind. */
export function secretProblem(failure: unknown): 'wrong' | 'locked' | undefined {
  const { code = '', details = [] } = errorBody(failure);
  if (!isRefusal(failure) || !WRONG_SECRET.includes(code)) return undefined;
  return details.some((detail) => detail.code === LOCKED) ? 'locked' : 'wrong';
}

/** Counts the wrong passwords in a row for one user name, whichever login page took them. Each page has its own. */
@Injectable()
export class PasswordTries {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly store = inject(AppStoreService);

  /** What the page says about the last try: the bank's sentence, and how many tries are left. */
  readonly refusal = signal<readonly string[]>([]);

  /** The bank has taken the password. */
  forget(): void {
    this.refusal.set([]);
    this.store.setItem('loginAttempts', null);
  }

  /** The third wrong password, or one for a locked user name, leads to a new one. A refused finger counts as none. */
  refuse(failure: unknown, { username, password }: { username: string; password: string }): void {
    const problem = secretProblem(failure);
    if (!problem) return this.errorHandler.handleError(failure);
    const { message = '' } = errorBody(failure);
    if (problem === 'locked') return this.askForNewPassword(message);
    if (!password) return this.refusal.set([message]);
    const known$ = this.store.getItem<LoginAttempts>('loginAttempts');
    // A storage that cannot be read keeps nobody from logging in.
    known$
      .pipe(
        take(1),
        catchError(() => of(null)),
      )
      .subscribe((known) => {
        const { attempts, record } = countFailure(known, username);
        if (attempts === 3) return this.askForNewPassword();
        this.refusal.set([message, TRIES_LEFT[attempts]!].filter(Boolean));
        this.store.setItem('loginAttempts', record);
      });
  }

  private askForNewPassword(reason?: string): void {
    this.activeFlow.sendEvent({ name: resetPassword.steps.reset, data: { reason } });
  }
}

/** Takes one more failure into the record. The count starts again whenever the user name changes; at 3 it is over. */
function countFailure(record: LoginAttempts | null, username: string): { attempts: number; record: LoginAttempts } {
  const isSame = record?.loginAttempt1 === username;
  if (isSame && record.loginAttempt2 === username) return { attempts: 3, record };
  if (isSame && !record.loginAttempt2) return { attempts: 2, record: { ...record, loginAttempt2: username } };
  return { attempts: 1, record: { loginAttempt1: username, loginAttempt2: null } };
}
