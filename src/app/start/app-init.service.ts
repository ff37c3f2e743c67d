import { Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';

/** Tells when the device and the address of the bank are ready to be used. */
@Injectable({ providedIn: 'root' })
export class AppInitService {
  private readonly initialized = new BehaviorSubject(false);
  readonly initialized$ = this.initialized.asObservable();

  setAsInitialized(): void {
    this.initialized.next(true);
  }
}
