import { Injectable } from '@angular/core';

/** What a press of the phone's back button closes before it changes the page. The app asks at every press. */
@Injectable({ providedIn: 'root' })
export class QuiBackPressService {
  private readonly handlers: (() => boolean)[] = [];

  /** The handler answers whether it has done something with the press. */
  addHandler(handler: () => boolean): void {
    this.handlers.push(handler);
  }

  isHandled(): boolean {
    return this.handlers.some((handler) => handler());
  }
}
