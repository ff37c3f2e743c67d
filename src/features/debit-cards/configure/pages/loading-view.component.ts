/*
 * Shows a picture and a translated line while the card is set up; the class keeps no state and
 * sends no request, since the delivery page has done so before this step.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { LoaderVerificationComponent } from '#shared/results/loader-verification.component';

@Component({
  selector: 'app-configure-card-loading-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LoaderVerificationComponent, TranslatePipe],
  template: `<app-loader-verification
    image="assets/images/lumen/lock-shield.svg"
    [isBgGreen]="true"
    [textFooter]="'private.configureCard.loading.textFooter' | translate"
  />`,
})
export class ConfigureCardLoadingViewComponent {}
