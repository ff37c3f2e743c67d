import { ChangeDetectionStrategy, Component, DestroyRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { SystemBrowserService } from '#native/browsers/system-browser.service';

import { BankQuestion } from '../../../bank-question';
import { QuestionPageComponent } from '../../../question-page.component';
import { LoginFacade } from '#shared/session/login.facade';
import { SwitchLanguageComponent } from '../../switch-language.component';

/** New terms and conditions, which have to be accepted before the login is complete. */
@Component({
  selector: 'app-terms',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuestionPageComponent, QuiCheckboxFieldModule, QuiTextModule, SwitchLanguageComponent, TranslatePipe],
  providers: [BankQuestion, BusyIndicatorService],
  templateUrl: './terms.component.html',
  styles: `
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
  private readonly question = inject(BankQuestion);

  protected readonly address = this.loginFacade.loginData?.termsAndConditionsURL;
  protected readonly accepted = new QuiCheckboxFieldModel({
    label: inject(TranslateService).stream('public.auth.terms.accept'),
  });

  constructor() {
    this.destroyRef.onDestroy(() => this.accepted.dispose());
  }

  protected read(address: string): void {
    this.browser.open(address).pipe(takeUntilDestroyed(this.destroyRef)).subscribe();
  }

  protected accept(): void {
    this.question.ask(this.loginFacade.acceptTerms(), () => this.send(FlowEvents.Confirm));
  }

  protected back(): void {
    this.send(FlowEvents.Back);
  }

  private send(name: string): void {
    this.activeFlow.sendEvent({ name });
  }
}
