import { ErrorHandler, inject, Injectable, Injector, signal } from '@angular/core';
import { filter, firstValueFrom, map, type Observable, of } from 'rxjs';

import { ApplicationInfo } from '#api/records/common/application-info';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { jsonRequest } from '#core/http/json-request';
import { isMap } from '#core/http/request-values';
import { FacadeStore } from '#core/records/response-store';

import { EncryptionToServerUtil } from '../encryption/encryption-to-server.util';
import { settings } from '../settings';
import { AppService } from './app.service';
import { type FastLoginParams, fastLoginParamsOf, type FullLoginParams, fullLoginParamsOf } from './login-params';

/** The bank's application info, available before the login: keys, switches and waiting times. */
@Injectable({ providedIn: 'root' })
export class ApplicationFacade {
  private readonly api = inject(API_PREFIX);
  private readonly appService = inject(AppService);
  private readonly connection = inject(Connection);
  private readonly encryption = inject(EncryptionToServerUtil);
  private readonly injector = inject(Injector);

  private readonly info = new FacadeStore<ApplicationInfo>();
  private readonly fullLogin = new FacadeStore<FullLoginParams>();
  private readonly fastLogin = signal<FastLoginParams | undefined>(undefined);
  /** The newest token, also while no application info is there. */
  private newestToken?: string;
  private applicationCalled = false;
  private loads = 0;
  private newestStored = 0;
  private loading?: Promise<ApplicationInfo>;

  /** Whether the customer is on the way to new credentials. */
  isAForgotCredentials?: boolean;

  readonly maxFileSize$: Observable<number> = this.info.valueNotNull$.pipe(
    map(({ maxFileSize }) => maxFileSize),
    filter((megabytes) => typeof megabytes === 'number'),
    map((megabytes) => megabytes * 1024 * 1024),
  );
  readonly teleasePhoneNumber$: Observable<string> = of(settings.phoneLines.lease);

  get applicationResponse() {
    return this.info.toSecureResponse();
  }
  get appLoginParams() {
    return this.fullLogin.toSecureResponse();
  }
  get fastLoginParams(): FastLoginParams | undefined {
    return this.fastLogin();
  }
  get csrfToken(): string | undefined {
    return this.newestToken;
  }
  /** The load in progress: callers that need a fresh token share it. */
  get applicationLoading(): Promise<ApplicationInfo> | undefined {
    return this.loading;
  }

  getApplicationUrl(): string {
    return `${this.api.prefix}/public/v1/applications`;
  }

  /** Loads the application info. A failure reaches the caller and, once, the app's error handler. */
  getAppInfo(): Promise<ApplicationInfo> {
    const load = this.load();
    // The error handler depends on this facade to end sessions, so it has to be injected lazily.
    load.catch((error: unknown) => this.injector.get(ErrorHandler).handleError(error));
    return load;
  }

  /** Loads the application info unless that was done since the last reset. */
  ensureApplicationLoaded(): void {
    if (!this.applicationCalled) void this.getAppInfo();
  }

  /** Reloads it. The current info stays in use until the response arrives. */
  refreshApplication(): Promise<ApplicationInfo> {
    this.appService.forceRefreshApplication();
    return this.getAppInfo();
  }

  /** The same for a request that waits for it: the sender of that request reports the error. */
  refreshForRequest(): Promise<ApplicationInfo> {
    this.appService.forceRefreshApplication();
    return this.loading ?? this.load();
  }

  reset(): void {
    this.info.clear();
    this.fastLogin.set(undefined);
    this.newestToken = undefined;
    this.applicationCalled = false;
    this.appService.forceRefreshApplication();
  }

  setCsrf(csrfToken: string): void {
    this.newestToken = csrfToken;
    if (this.info.value) this.info.set(new ApplicationInfo({ ...this.info.value, csrfToken }));
  }

  setApplicationResponse(info: ApplicationInfo): void {
    if (info.publicKey) this.encryption.setPublicKey(info.publicKey);
    const cooldown = info.otpRetryTime || info.otpCooldown;
    if (cooldown) this.appService.setMFACooldown(cooldown);
    if (info.csrfToken) this.newestToken = info.csrfToken;
    this.fullLogin.set(fullLoginParamsOf(info));
    this.fastLogin.set(fastLoginParamsOf(info));
    this.info.clearError();
    this.info.set(info);
  }

  private load(): Promise<ApplicationInfo> {
    this.applicationCalled = true;
    const turn = ++this.loads;
    const load = this.ask().then(
      (info) => {
        // A slow response must not replace a newer one.
        if (turn > this.newestStored) this.setApplicationResponse(info);
        this.newestStored = Math.max(turn, this.newestStored);
        return info;
      },
      (error: unknown) => {
        this.applicationCalled = false;
        this.appService.forceRefreshApplication();
        this.info.setError(error);
        throw error;
      },
    );
    this.loading = load;
    const end = () => {
      if (this.loading === load) this.loading = undefined;
    };
    load.then(end, end);
    return load;
  }

  private async ask(): Promise<ApplicationInfo> {
    const request = jsonRequest('GET', this.getApplicationUrl(), {}, { charset: true });
    const answer = await firstValueFrom(this.connection.request(request));
    if (!isMap(answer.json)) throw answer;
    return new ApplicationInfo({ ...answer.json, csrfToken: answer.headers['x-csrf-token'] });
  }
}
