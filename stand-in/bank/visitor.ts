import type { Request } from 'express';

import { type Person, personById, personByName } from '../data/people.ts';
import { type CodeType, takeCode } from './codes.ts';
import { BankError, refuse } from './errors.ts';

/** What somebody may do who cannot log in: each step opens the next one, until a new reference starts from nothing. */
export const endAttempt = (): never =>
  refuse('REFERENCE', ['This attempt has ended. Please start again.', 'انتهت هذه المحاولة. ابدأ من جديد.']);

/** Takes the id that somebody gives before the login; the session keeps whose it is. */
export function identifyVisitor(request: Request): Person | undefined {
  const { id, enrollmentReference } = request.body as { id: string; enrollmentReference: string };
  const { journey } = request.session;
  if (!enrollmentReference || journey.enrollmentReference !== enrollmentReference) endAttempt();
  const person = personById(id);
  request.session.lastId = id;
  request.session.journey = { enrollmentReference, id, person };
  return person;
}

export const visitor = (request: Request): Person => request.session.journey.person ?? endAttempt();

/** The owner of the codes of one attempt, whatever they are for. */
export function visitorCode({ session }: Request): string {
  const { enrollmentReference } = session.journey;
  if (!enrollmentReference) throw new BankError(401, 'UNAUTHORIZED', 'The login has ended.');
  return enrollmentReference;
}

/** Takes the code of an attempt, which then may do what the code was for. */
export function takeVisitorCode(request: Request, purpose: string): void {
  const { codeOTP, purpose: asked, type } = request.body as Record<string, string>;
  if (asked !== purpose) refuse('PURPOSE', 'This code is for something else.');
  takeCode(visitorCode(request), codeOTP, type as CodeType);
  request.session.journey.proven = purpose;
}

/** The customer, if the right code for this was given. */
export function provenVisitor(request: Request, purpose: string): Person {
  if (request.session.journey.proven !== purpose) endAttempt();
  return visitor(request);
}

/** The same person may send the same name again: the answer to the first try may have been lost. */
export function giveUsername(person: Person, username: string, password: string): void {
  const owner = personByName(username);
  if (owner && owner !== person) {
    refuse('mwexception', [
      'Someone else has just taken this username. Please choose another one.',
      'لم يعد اسم المستخدم هذا متاحاً. اختر اسماً آخر.',
    ]);
  }
  Object.assign(person, { username, password, failures: 0 });
}
