/*
 * Checks that offering new lists to the form matches earlier choices by key and writes the result
 * through to the draft.
 */
import { TestBed } from '@angular/core/testing';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { provideTestTexts } from '#kit/testing/test-texts';

import type { ChequeBookDraft } from '../../cheque-book.facade';
import { ChequeBookFormModel } from './cheque-book-form.model';

const option = (key: string, description: string) => new KeyDescriptionResponse({ key, description });

it('keeps what was chosen in another language, and nothing that is no longer offered', () => {
  TestBed.configureTestingModule({ providers: [provideTestTexts()] });
  const draft: ChequeBookDraft['choices'] = {
    branch: option('204', 'Jeddah As Safa'),
    bookType: option('B', 'Business'),
    reissue: option('Y', 'Yes'),
  };
  // keepIn ties the form to the draft, so the effect of offer can be read from the draft itself.
  const form = TestBed.runInInjectionContext(() => new ChequeBookFormModel().keepIn(draft));
  // B stands second on purpose: a fallback to the first type would give P and fail.
  const [branches, types] = [[option('204', 'جدة الصفا')], [option('P', 'شخصي'), option('B', 'تجاري')]];
  form.offer({ branches, types, reissues: [] });
  // Y was chosen, but its list is now empty, so reissue ends undefined.
  expect([draft.branch, draft.bookType, draft.reissue]).toEqual([branches[0], types[1], undefined]);
});
