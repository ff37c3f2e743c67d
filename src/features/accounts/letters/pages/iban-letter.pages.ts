import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';

import { IssueIbanLetterFacade } from '../issue-iban-letter.facade';
import { LetterMainComponent } from '../letter-main.component';
import { LetterSuccessComponent } from '../letter-success.component';
import { LetterFacade } from '../letter.facade';

const providers = [{ provide: LetterFacade, useExisting: IssueIbanLetterFacade }];

@Component({
  selector: 'app-issue-iban-letter-main-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LetterMainComponent, QuiTextFieldModule],
  providers,
  template: `
    <app-letter-main (accountChosen)="bbanNumber.value = $event.number ?? ''">
      <qui-text-field [model]="bbanNumber" />
    </app-letter-main>
  `,
})
export class IssueIbanLetterMainViewComponent {
  protected readonly bbanNumber = new QuiTextFieldModel({
    label: inject(TranslateService).stream('private.issueIbanLetter.mainView.bbanNumber'),
    disabled: true,
  });
}

@Component({
  selector: 'app-issue-iban-letter-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LetterSuccessComponent],
  providers,
  template: `<app-letter-success />`,
})
export class IssueIbanLetterSuccessViewComponent {}
