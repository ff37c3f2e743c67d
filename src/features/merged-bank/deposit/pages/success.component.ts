import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { LoaderVerificationComponent } from '#shared/results/loader-verification.component';

/** A moment between the questions and the new account. */
@Component({
  selector: 'app-activate-account-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LoaderVerificationComponent, TranslatePipe],
  template: `<app-loader-verification
    [isBgGreen]="true"
    [textFooter]="'private.activateAccount.success.loaderText' | translate"
  />`,
})
export class ActivateAccountSuccessViewComponent {}
