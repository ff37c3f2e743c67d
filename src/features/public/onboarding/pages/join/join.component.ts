import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { concatMap, of } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { NotificationService } from '#core/ui/notification.service';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';
import { SystemBrowserService } from '#native/browsers/system-browser.service';

import { BankQuestion } from '../../../bank-question';
import { QuestionPageComponent } from '../../../question-page.component';
import { OnBoardingFacade } from '../../onboarding.facade';
import { identitySections } from './identity-sections';

/** The customer looks over what the identity service says. The bank then says whether it may have them as a customer. */
@Component({
  selector: 'app-onboarding-join-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuestionPageComponent, QuiPanelModule, QuiTextModule, QuiTextViewerFieldModule, TranslatePipe],
  providers: [BankQuestion, BusyIndicatorService],
  templateUrl: './join.component.html',
})
export class OnboardingJoinViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly browser = inject(SystemBrowserService);
  private readonly facade = inject(OnBoardingFacade);
  private readonly notifications = inject(NotificationService);
  private readonly question = inject(BankQuestion);
  private readonly translate = inject(TranslateService);

  protected readonly details = this.facade.onlineAccountOpeningDetails.value;
  protected readonly sections = this.details
    ? identitySections(this.details, this.translate.getCurrentLang() ?? 'en', (key, params) =>
        this.translate.instant(key, params),
      )
    : [];

  constructor() {
    if (this.details) this.question.ask(this.facade.loadCustomerData(), () => undefined);
  }

  protected cancel(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }

  protected navigate(): void {
    const { details, facade } = this;
    if (!details) return;
    // What could not be loaded before must be there: it is sent back to the bank in the end.
    const { value: known } = facade.customerDataResponse;
    const mayJoin$ = (known ? of(known) : facade.loadCustomerData()).pipe(
      concatMap(() => facade.getBlackList(details)),
    );
    this.question.ask(mayJoin$, (mayJoin) => {
      if (mayJoin) this.activeFlow.sendEvent({ name: FlowEvents.Next });
      else this.showDangerNotification();
    });
  }

  protected openLink(): void {
    this.browser.open(this.translate.instant('public.onboarding.join.linkToGo')).subscribe();
  }

  private showDangerNotification(): void {
    this.notifications.danger({
      title: this.translate.instant('public.onboarding.userError.title'),
      description: this.translate.instant('public.onboarding.userBlackListed.description'),
    });
  }
}
