import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { LoaderVerificationComponent } from '#shared/results/loader-verification.component';

/** A moment to see that the account is open; the flow goes on by itself. */
@Component({
  selector: 'app-new-account-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LoaderVerificationComponent, TranslatePipe],
  template: `
    <app-loader-verification
      image="assets/images/lumen/checkmark-shield.svg"
      [isBgGreen]="true"
      [textFooter]="'private.newAccount.successView.loaderText' | translate"
    />
  `,
})
export class NewAccountSuccessViewComponent {}

/** The same for a gold account. */
@Component({
  selector: 'app-new-gold-account-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LoaderVerificationComponent, TranslatePipe],
  template: `
    <app-loader-verification
      image="assets/images/lumen/checkmark-shield.svg"
      [isBgGreen]="true"
      [textFooter]="'private.newGoldAccount.successView.loaderText' | translate"
    />
  `,
})
export class NewGoldAccountSuccessViewComponent {}
