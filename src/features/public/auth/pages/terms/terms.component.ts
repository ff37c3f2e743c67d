import { ChangeDetectionStrategy, Component, DestroyRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { finalize } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { blockWhileBusy } from '#core/ui/block-while-busy';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { SystemBrowserService } from '#native/browsers/system-browser.service';

import { LoginFacade } from '../../login.facade';

/** New terms and conditions, which have to be accepted before the login is complete. */
@Component({
  selector: 'app-terms',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    QuiButtonModule,
    QuiCheckboxFieldModule,
    QuiIconsModule,
    QuiMobileHeaderModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  providers: [BusyIndicatorService],
  templateUrl: './terms.component.html',
  styles: `
    h1 {
      margin-block: var(--space-6) var(--space-1);
      font-size: var(--text-2xl);
    }
    p {
      margin-block-end: var(--space-6);
      color: var(--ink-600);
    }
    qui-checkbox-field {
      margin-block-start: var(--space-6);
    }
  `,
})
export class TermsComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly browser = inject(SystemBrowserService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly loginFacade = inject(LoginFacade);
  private readonly busyIndicator = inject(BusyIndicatorService);

  protected readonly address = this.loginFacade.loginData?.termsAndConditionsURL;
  protected readonly accepted = new QuiCheckboxFieldModel({
    label: inject(TranslateService).stream('public.auth.terms.accept'),
  });

  constructor() {
    blockWhileBusy();
  }

  protected read(address: string): void {
    this.browser.open(address).pipe(takeUntilDestroyed(this.destroyRef)).subscribe();
  }

  protected accept(): void {
    this.busyIndicator.addBusyIndicator('terms');
    this.loginFacade
      .acceptTerms()
      .pipe(
        takeUntilDestroyed(this.destroyRef),
        finalize(() => this.busyIndicator.removeBusyIndicator('terms')),
      )
      .subscribe(() => this.activeFlow.sendEvent({ name: FlowEvents.Confirm }));
  }

  protected back(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
