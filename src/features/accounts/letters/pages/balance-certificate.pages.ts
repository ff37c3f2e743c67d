import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { Account } from '#api/records/accounts/account';
import { AmountPipe } from '#core/ui/amount.pipe';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';

import { IssueBalanceCertificateFacade } from '../issue-balance-certificate.facade';
import { LetterMainComponent } from '../letter-main.component';
import { LetterSuccessComponent } from '../letter-success.component';
import { LetterFacade } from '../letter.facade';

const providers = [{ provide: LetterFacade, useExisting: IssueBalanceCertificateFacade }];

@Component({
  selector: 'app-issue-balance-certificate-main-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LetterMainComponent, QuiTextFieldModule],
  providers,
  template: `
    <app-letter-main (accountChosen)="showBalance($event)">
      @if (balance.value) {
        <qui-text-field [model]="balance" />
      }
    </app-letter-main>
  `,
})
export class IssueBalanceCertificateMainViewComponent {
  protected readonly balance = new QuiTextFieldModel({
    label: inject(TranslateService).stream('private.issueBalanceCertificate.mainView.balance'),
    disabled: true,
  });

  /** A balance that the customer hides stays hidden here too. */
  protected showBalance({ balance, hideBalance }: Account): void {
    this.balance.value = hideBalance ? '' : new AmountPipe().transform(balance);
  }
}

@Component({
  selector: 'app-issue-balance-certificate-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LetterSuccessComponent],
  providers,
  template: `<app-letter-success />`,
})
export class IssueBalanceCertificateSuccessViewComponent {}
