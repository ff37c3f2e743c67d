/*
 * Sets up the shared letter facade for the balance certificate by its letter type, file name and
 * flow name.
 */
import { Injectable } from '@angular/core';

import { EStatementStampEnums } from '#api/records/accounts/statements';

import { LetterFacade } from './letter.facade';
import { privateIssueBalanceCertificate } from './letters.flow-names';

/** A letter that states how much is on an account. */
@Injectable({ providedIn: 'root' })
export class IssueBalanceCertificateFacade extends LetterFacade {
  readonly typeLetter = EStatementStampEnums.TypeLetter.BALANCE;
  readonly fileName = 'balance_certificate.pdf';
  /**
   * The letter pages build their text keys from this name, so both must change together.
   */
  readonly name = privateIssueBalanceCertificate.flowName;
}
