import { InjectionToken } from '@angular/core';

/** Whether each device feature switches its mock on when it is first used, so that none has to load before that. */
export const MOCKS_ON_DEMAND = new InjectionToken<boolean>('MOCKS_ON_DEMAND', { factory: () => false });
