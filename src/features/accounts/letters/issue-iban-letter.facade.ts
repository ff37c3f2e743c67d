/*
 * Sets up the shared letter facade for the IBAN letter by its letter type, file name and flow
 * name.
 */
import { Injectable } from '@angular/core';

import { EStatementStampEnums } from '#api/records/accounts/statements';

import { LetterFacade } from './letter.facade';
import { privateIssueIbanLetter } from './letters.flow-names';

/** A letter that states the numbers of an account. */
@Injectable({ providedIn: 'root' })
export class IssueIbanLetterFacade extends LetterFacade {
  readonly typeLetter = EStatementStampEnums.TypeLetter.IBAN;
  readonly fileName = 'iban_letter.pdf';
  /**
   * Also part of the text keys on the letter pages.
   */
  readonly name = privateIssueIbanLetter.flowName;
}
