import { type ErrorHandler, inject, Injectable, Injector } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { ErrorBody } from '#core/http/response';
import { TransactionDesk } from '#core/records/transaction-desk';
import { isUnsettled } from '#core/records/transaction-failure';
import { isFeatureError } from '#native/base/feature-result';
import { environment } from '#shared/environment/environment';
import { AppErrorMonitoringService } from '#shared/errors/app-error-monitoring.service';
import { forConsole } from '#shared/errors/describe-error';
import { LoginFacade } from '#shared/session/login.facade';

import { NoNetworkService } from './no-network/no-network.service';

const loadNotices = () => import('#core/ui/notification.service').then((m) => m.NotificationService);

/** Codes that say nothing to a customer; the message does. */
const wordlessCodes = ['mwexception', 'exception'];

/** Decides what becomes of every error that no screen handles: the end of the session, a page, a notice or nothing. */
@Injectable()
export class AppErrorHandler implements ErrorHandler {
  // Nearly everything needs the error handler, so it can ask for others only when an error comes.
  private readonly injector = inject(Injector);
  private readonly told = new WeakSet<object>();

  handleError(error: unknown): void {
    const failure = (Object(error) as { rejection?: unknown }).rejection ?? error;
    // One failure may arrive on several roads; the customer hears of it once.
    if (failure instanceof Object) {
      if (this.told.has(failure)) return;
      this.told.add(failure);
    }
    try {
      this.decide(failure);
      this.injector.get(AppErrorMonitoringService).addError(failure);
    } catch (fault) {
      console.error(fault);
    }
    if (!isLateChange(failure)) console.error(forConsole(failure));
  }

  /** Shows what the bank says about a failure. */
  throwToastError({ code, message }: ErrorBody): void {
    const unexpected = 'public.errors.unexpected_error_message';
    const title = code || (message ? undefined : (this.injector.get(TranslateService).instant(unexpected) as string));
    const notice = { title: wordlessCodes.includes(title ?? '') ? undefined : title, description: message ?? '' };
    loadNotices().then(
      (NotificationService) => this.injector.get(NotificationService).danger(notice),
      (failure: unknown) => console.error(failure), // thrown on, it would come back here for ever
    );
  }

  /** Without a word the button that was tapped would seem dead. */
  private tellOfMissingFile(): void {
    const json = { defaultPrevented: false };
    this.injector.get(NoNetworkService).checkConnectionAndRaiseError({ json });
    if (json.defaultPrevented) return;
    this.tell('common.error_message.try_again');
  }

  private tell(key: string): void {
    this.throwToastError({ code: 'exception', message: this.injector.get(TranslateService).instant(key) as string });
  }

  private decide(failure: unknown): void {
    const { status, json } = Object(failure) as Failure;
    // A page that is being drawn must not change under its own hands.
    setTimeout(() => {
      if (status === 401) this.injector.get(LoginFacade).clearLoginData();
      else if (isUnsettled(failure)) this.injector.get(TransactionDesk).host?.tellUnsettled();
      else if (isMissingFile(failure)) this.tellOfMissingFile();
      else if (isUnopened(failure)) this.tell('common.error_message.not_opened');
      else if (json?.defaultPrevented === false)
        this.injector.get(NoNetworkService).checkConnectionAndRaiseError({ json });
      else if (json) this.throwToastError(json);
    });
  }
}

/** A page, or another part of the app that loads when it is needed, could not be fetched. Each browser has its own words. */
const isMissingFile = (failure: unknown): boolean =>
  failure instanceof TypeError && /dynamically imported module|Importing a module script/i.test(failure.message);

/** The phone has no app for an address, or its browser has failed. */
const isUnopened = (failure: unknown): boolean => isFeatureError(failure) && failure.operation === 'open';

/** A refused request, or one that got no answer: then the body says whether anybody has dealt with that. */
interface Failure {
  status?: number;
  json?: ErrorBody & { defaultPrevented?: boolean };
}

/** The framework's complaint about a value that changed while it was shown, which only developers get. */
const isLateChange = (failure: unknown): boolean =>
  !environment.production && /^(NG0100: )?ExpressionChangedAfterItHasBeenChecked/.test(messageOf(failure));

const messageOf = (failure: unknown): string => String((Object(failure) as { message?: unknown }).message ?? '');
