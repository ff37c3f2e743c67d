/*
 * Shows a sheet with one button that dials customer care. The screen opens it through `openHub`; a
 * tap passes a `tel:` address to the system target of the browser service, and the sheet closes
 * once that reports success. Going back is passed on as `leave`, and the screen decides what
 * follows.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, input, output, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { InAppBrowserService, InAppBrowserTarget } from '#native/browsers/in-app-browser.service';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

/** The sheet with the number of the bank's customer care. */
@Component({
  selector: 'app-contact-customer-care-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-hub-container top="auto" [heading]="heading()" (back)="leave.emit()">
      <qui-button class="number" type="full" typeStyle="primary" leftIcon="phone" (execute)="callToCustomerCare()">
        {{ callText() | translate }} <bdi dir="ltr">{{ phone }}</bdi>
      </qui-button>
    </app-generic-hub-container>
  `,
  styles: '.number { margin-block-start: var(--space-4); }',
})
export class ContactCustomerCareHubComponent {
  private readonly browser = inject(InAppBrowserService);
  /**
   * Handed to `takeUntilDestroyed` by name, because a tap is handled outside an injection context,
   * where it could not find one itself.
   */
  private readonly destroyRef = inject(DestroyRef);
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  /** Text keys. */
  readonly heading = input('public.somethingWentWrong.hub.callCustomerCare');
  readonly callText = input('public.somethingWentWrong.hub.call');
  /** The customer wants no call and leaves the page. */
  readonly leave = output();

  /**
   * Read once, when the component is made. The texts have to be loaded by then, as `instant` does
   * not wait, and a later change of language does not alter the number.
   */
  protected readonly phone: string = inject(TranslateService).instant(
    'public.somethingWentWrong.hub.customerCarePhone',
  );

  openHub(): void {
    this.hub().openHub();
  }

  /** Hands the number to the phone's dialler. When that fails the number stays in sight. */
  protected callToCustomerCare(): void {
    // The hyphens serve reading and are left out of the address: `12-34-56` becomes `tel:123456`.
    // Other characters stay as the text has them.
    this.browser
      .open(`tel:${this.phone.replaceAll('-', '')}`, InAppBrowserTarget.SYSTEM)
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe({ next: () => this.hub().closeHub(), error: () => undefined });
  }
}
