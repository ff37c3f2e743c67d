/*
 * Chooses the address prefix for the API and publishes the choice to the rest of the app. At
 * start, configure takes the stored configuration or the default; later, useConfiguration changes
 * it and stores the new one. Both go through use, which keeps the published configuration and the
 * HTTP prefix in step. The getters hand out responses made from the stores, not the stores
 * themselves.
 */
import { inject, Injectable } from '@angular/core';
import { catchError, firstValueFrom, of } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { FacadeStore } from '#core/records/response-store';
import type { ApiConfiguration } from '#shared/environment/environment.types';
import { AppStoreService } from '#shared/storage/app-store.service';

const KEY = 'apiConfiguration';

/** Points the app at one of several addresses of the bank's API. */
@Injectable({ providedIn: 'root' })
export class ApiConfigurationFacade {
  private readonly api = inject(API_PREFIX);
  private readonly storage = inject(AppStoreService);
  private readonly isConfigured = new FacadeStore<boolean>();
  private readonly known = new FacadeStore<readonly ApiConfiguration[]>();
  private readonly current = new FacadeStore<ApiConfiguration>();

  constructor() {
    // Gives configured a definite false before configure has run.
    this.isConfigured.set(false);
  }

  get configured() {
    return this.isConfigured.toSecureResponse();
  }
  get configurations() {
    return this.known.toSecureResponse();
  }
  get currentConfiguration() {
    return this.current.toSecureResponse();
  }

  /** Takes the configuration that was chosen last on this device, or the default one. */
  async configure(options: {
    configurations: readonly ApiConfiguration[];
    defaultApiConfiguration: ApiConfiguration;
  }): Promise<void> {
    this.known.set(options.configurations);
    // An unreadable storage counts as an empty one, so it cannot keep the app from being
    // configured.
    const stored$ = this.storage.getItem<ApiConfiguration>(KEY).pipe(catchError(() => of(null)));
    // Without the default value, firstValueFrom would reject when the stream completes without
    // emitting.
    const stored = await firstValueFrom(stored$, { defaultValue: null });
    this.use(isComplete(stored) ? stored : options.defaultApiConfiguration);
    // Set last, so whoever waits for this flag finds the prefix already in place.
    this.isConfigured.set(true);
  }

  async useConfiguration({ set }: { set: ApiConfiguration }): Promise<void> {
    this.use(set);
    this.storage.setItem(KEY, set);
  }

  /**
   * Clears the published state only: the prefix stays as it was and the stored choice remains, so
   * the next configure finds it again.
   */
  reset(): void {
    this.isConfigured.set(false);
    this.known.clear();
    this.current.clear();
  }

  private use(configuration: ApiConfiguration): void {
    this.current.set(configuration);
    this.api.prefix = configuration.api;
  }
}

function isComplete(stored: unknown): stored is ApiConfiguration {
  // The type given to getItem is not checked at run time, so the fields are tested here.
  // Object(null) gives an empty object, whose undefined fields fail the test; an id and a
  // description with an empty api fail as well.
  const { id, description, api } = Object(stored) as Partial<Record<string, unknown>>;
  return [id, description, api].every((text) => typeof text === 'string' && text !== '');
}
