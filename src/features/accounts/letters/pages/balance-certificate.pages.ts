/*
 * Gives the shared letter pages what is particular to the balance certificate: the facade they
 * work on, and the row shown for an account. The wrappers hold no logic of their own beyond that.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import type { Account } from '#api/records/accounts/account';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import { IssueBalanceCertificateFacade } from '../issue-balance-certificate.facade';
import { LetterFacade } from '../letter.facade';
import { LetterMainComponent } from '../letter-main.component';
import { LetterSuccessComponent } from '../letter-success.component';

/**
 * An alias, not a second facade: useClass would build a new one for each page, apart from the one
 * known by its own name.
 */
const providers = [{ provide: LetterFacade, useExisting: IssueBalanceCertificateFacade }];

/**
 * Only the value depends on hideBalance; the row keeps its id and label either way.
 */
@Component({
  selector: 'app-issue-balance-certificate-main-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LetterMainComponent],
  providers,
  template: `<app-letter-main [states]="states" />`,
})
export class IssueBalanceCertificateMainViewComponent {
  /** A balance that the customer hides stays hidden here too. */
  protected readonly states = ({ balance, hideBalance }: Account): DetailRow => ({
    id: 'balance',
    label: 'private.issueBalanceCertificate.mainView.balance',
    value: hideBalance ? undefined : balance,
  });
}

/**
 * Lists the providers again, because those of the main view reach only that component and what is
 * inside it.
 */
@Component({
  selector: 'app-issue-balance-certificate-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LetterSuccessComponent],
  providers,
  template: `<app-letter-success />`,
})
export class IssueBalanceCertificateSuccessViewComponent {}
