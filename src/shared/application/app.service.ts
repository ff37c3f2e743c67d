import { Injectable } from '@angular/core';

import { settings } from '../settings';

/** Whether the application info is out of date, and how long a new code must wait. */
@Injectable({ providedIn: 'root' })
export class AppService {
  private refreshApplicationRequired = false;
  private mfaCooldown?: number;

  get DECRYPT_KEY(): string {
    return settings.decryptKey;
  }

  /** The next request that changes something loads the application info first, for a fresh CSRF token. */
  forceRefreshApplication(): void {
    this.refreshApplicationRequired = true;
  }
  applicationRefreshed(): void {
    this.refreshApplicationRequired = false;
  }
  getRefreshApplication(): boolean {
    return this.refreshApplicationRequired;
  }

  setMFACooldown(milliseconds: number): void {
    this.mfaCooldown = milliseconds;
  }
  /** Milliseconds between two one-time codes; unset before the first application info. */
  getMFACooldown(): number | undefined {
    return this.mfaCooldown;
  }
}
