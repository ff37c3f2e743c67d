import { InjectionToken } from '@angular/core';

/** The base address of the API. It may change while the app runs, so read `prefix` at every call. */
export interface ApiPrefix {
  prefix: string;
}

export const API_PREFIX = new InjectionToken<ApiPrefix>('api.prefix');
