/*
 * Fits the shared letter pages to the IBAN letter. Each wrapper provides the facade under the
 * abstract name that the shared components inject, and the main one also says how an account is
 * shown.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import type { Account } from '#api/records/accounts/account';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

import { IssueIbanLetterFacade } from '../issue-iban-letter.facade';
import { LetterFacade } from '../letter.facade';
import { LetterMainComponent } from '../letter-main.component';
import { LetterSuccessComponent } from '../letter-success.component';

/**
 * Points to the existing facade, so that the account chosen on the first page is still there when
 * the second one orders the letter.
 */
const providers = [{ provide: LetterFacade, useExisting: IssueIbanLetterFacade }];

@Component({
  selector: 'app-issue-iban-letter-main-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LetterMainComponent],
  providers,
  template: `<app-letter-main [states]="states" />`,
})
export class IssueIbanLetterMainViewComponent {
  /**
   * An arrow function in a field, so it can be handed to the shared page as it is. The number goes
   * through accountNumber before it is shown.
   */
  protected readonly states = ({ number }: Account): DetailRow => ({
    id: 'bban',
    label: 'private.issueIbanLetter.mainView.bbanNumber',
    value: accountNumber(number),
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
