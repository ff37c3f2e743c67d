import { ChangeDetectionStrategy, Component, DestroyRef, inject, output, viewChild } from '@angular/core';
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
    <app-generic-hub-container top="auto">
      <h2>{{ 'public.somethingWentWrong.hub.callCustomerCare' | translate }}</h2>
      <button type="button" class="number" (click)="callToCustomerCare()">
        {{ 'public.somethingWentWrong.hub.call' | translate }} <bdi dir="ltr">{{ phone }}</bdi>
      </button>
      <qui-button
        type="full"
        typeStyle="secondary"
        [text]="'common.buttons.cancel' | translate"
        (execute)="returnToLogin()"
      />
    </app-generic-hub-container>
  `,
  styles: `
    h2,
    .number {
      text-align: center;
    }
    .number {
      inline-size: 100%;
      min-block-size: var(--tap);
      margin-block: var(--space-4);
      color: var(--sea-700);
      font-size: var(--text-xl);
      font-weight: 500;
    }
  `,
})
export class ContactCustomerCareHubComponent {
  private readonly browser = inject(InAppBrowserService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  /** The customer wants no call and leaves the page. */
  readonly leave = output();

  protected readonly phone: string = inject(TranslateService).instant(
    'public.somethingWentWrong.hub.customerCarePhone',
  );

  openHub(): void {
    this.hub().openHub();
  }

  /** Hands the number to the phone's dialler. When that fails the number stays in sight. */
  protected callToCustomerCare(): void {
    this.browser
      .open(`tel:${this.phone.replaceAll('-', '')}`, InAppBrowserTarget.SYSTEM)
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe({ next: () => this.hub().closeHub(), error: () => undefined });
  }

  protected returnToLogin(): void {
    this.hub().closeHub();
    this.leave.emit();
  }
}
