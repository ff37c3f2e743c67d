import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { BankProblemComponent } from '../../../bank-problem.component';
import { BankQuestion } from '../../../bank-question';
import { IdentityCheck } from '../../../onboarding/identity-check';
import { publicOnboarding } from '../../../onboarding/onboarding.flow-names';

/** Tells customers who were away for long that their account sleeps. Whoever proves who they are can wake it. */
@Component({
  selector: 'app-inactive-account-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    BankProblemComponent,
    QuiButtonModule,
    QuiIconsModule,
    QuiMobileHeaderModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  providers: [BankQuestion, BusyIndicatorService],
  templateUrl: './inactive-account.component.html',
  styleUrl: '../message.scss',
})
export class InactiveAccountViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly identityCheck = inject(IdentityCheck);
  protected readonly question = inject(BankQuestion);

  protected onCancel(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }

  /** Whoever was not confirmed reads why, and stays here to try again. */
  protected openNafathUrl(): void {
    this.question.ask(this.identityCheck.run(), () =>
      this.activeFlow.sendEvent({ name: publicOnboarding.steps.success }),
    );
  }
}
