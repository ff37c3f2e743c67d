/*
 * Shows the terms that came with the login data and lets the customer accept them. The address is
 * read from the login facade when the component is created, and the page opens it in the system
 * browser. Accepting goes through the same facade, and its success is mapped to the flow's confirm
 * event.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { SystemBrowserService } from '#native/browsers/system-browser.service';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { LoginFacade } from '#shared/session/login.facade';

import { BankProblemComponent } from '../../../bank-problem.component';
import { SwitchLanguageComponent } from '../../switch-language.component';

/** New terms and conditions, which have to be accepted before the login is complete. */
@Component({
  selector: 'app-terms',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageComponent,
    BankProblemComponent,
    QuiCheckboxFieldModule,
    QuiTextModule,
    SwitchLanguageComponent,
    TranslatePipe,
  ],
  templateUrl: './terms.component.html',
})
export class TermsComponent {
  private readonly browser = inject(SystemBrowserService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly loginFacade = inject(LoginFacade);

  /**
   * Read once at creation and not updated afterwards; it is undefined when there is no login data,
   * so the template has to cope with a missing address.
   */
  protected readonly address = this.loginFacade.loginData?.termsAndConditionsURL;
  protected readonly accepted = new QuiCheckboxFieldModel({
    label: inject(TranslateService).stream('public.auth.terms.accept'),
  });
  protected readonly accept = pageAction(() => this.loginFacade.acceptTerms(), { next: FlowEvents.Confirm });

  constructor() {
    // The checkbox model is created here and not by Angular, so the component has to dispose of it
    // when it is destroyed.
    this.destroyRef.onDestroy(() => this.accepted.dispose());
  }

  protected read(address: string): void {
    // The stream from open needs a subscriber; destroying the page ends the subscription.
    this.browser.open(address).pipe(takeUntilDestroyed(this.destroyRef)).subscribe();
  }
}
