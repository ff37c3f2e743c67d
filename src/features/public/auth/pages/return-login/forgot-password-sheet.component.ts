import { ChangeDetectionStrategy, Component, DestroyRef, inject, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { concatMap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { NotificationService } from '#core/ui/notification.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { CommonFacade } from '#shared/reference/common.facade';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

import { BankQuestion } from '../../../bank-question';
import { ForgotCredentialsFacade } from '../../../forgot-credentials/forgot-credentials.facade';
import { NationalIdFormModel } from '../../../national-id-form.model';
import { publicAuth } from '../../auth.flow-names';

/** Asks whose password is to be replaced, and leads there. */
@Component({
  selector: 'app-forgot-password-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    QuiButtonModule,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiTextFieldModule,
    QuiTextModule,
    TranslatePipe,
  ],
  providers: [BankQuestion, BusyIndicatorService],
  templateUrl: './forgot-password-sheet.component.html',
  styleUrl: './forgot-password-sheet.component.scss',
})
export class ForgotPasswordSheetComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly commonFacade = inject(CommonFacade);
  private readonly facade = inject(ForgotCredentialsFacade);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  protected readonly question = inject(BankQuestion);
  protected readonly hub = viewChild.required(GenericHubContainerComponent);

  protected readonly form = new NationalIdFormModel(this.translate);

  constructor() {
    inject(DestroyRef).onDestroy(() => this.form.dispose());
  }

  open(): void {
    this.hub().openHub();
  }

  protected verifyCredentials(): void {
    this.form.showErrorsInView();
    if (!this.form.getValid()) return;
    const id = this.form.nationalID.value;
    const check$ = this.commonFacade
      .getNewReference$()
      .pipe(concatMap(({ enrollmentReference }) => this.facade.checkNationalId(id, enrollmentReference)));
    this.question.ask(check$, ({ alreadyRegistered }) => {
      if (!alreadyRegistered) return this.tellUnknown();
      this.facade.setNationalId(id);
      this.hub().closeHub();
      this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
    });
  }

  protected toFastLogin(): void {
    this.hub().closeHub();
    this.activeFlow.sendEvent({ name: publicAuth.steps.fastLogin });
  }

  private tellUnknown(): void {
    const description = this.translate.instant('public.auth.common.errors.alreadyNotRegistered');
    this.notifications.danger({ description });
  }
}
