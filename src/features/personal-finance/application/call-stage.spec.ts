/*
 * Pins the decision table of callStage and the format of clockText. The rows build real record
 * objects and vary three inputs: the status, whether the customer has just signed, and the calls
 * made and left out of three.
 */
import { OutBoundCallDetails } from '#api/records/common/call-backs';
import { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';

import { callStage, clockText } from './call-stage';

describe("the bank's calls", () => {
  // A row without calls passes undefined as details. The pairs [2, 0] and [3, 0] mark the edge for
  // ACTIVATION: with none left, two calls made still give "first", three give "cancelled".
  it.each([
    // status, just signed, calls made and left
    ['ACTIVATION', true, undefined, 'first'],
    ['ACTIVATION', false, [2, 0], 'first'],
    ['ACTIVATION', false, [3, 0], 'cancelled'],
    ['APPROVAL', true, [1, 2], 'completed'],
    ['APPROVAL', false, [1, 2], 'second'],
    ['APPROVAL', false, [3, 1], 'requestAgain'],
    ['APPROVAL', false, [2, 0], 'requestAgain'],
    ['APPROVED', true, undefined, 'completed'],
    ['DECLINED', true, undefined, 'cancelled'],
    ['DECLINED', false, undefined, 'requestAgain'],
  ])('%s, just signed: %s, calls %j: %s', (applicationStatus, hasJustSigned, calls, stage) => {
    const application = new PersonalFinanceApplicationLmp({ applicationNumber: '7', applicationStatus });
    const details =
      calls &&
      new OutBoundCallDetails({ currentCallCount: calls[0], remainingAttempts: calls[1], maxAttemptsCount: 3 });
    expect(callStage(application, details, hasJustSigned)).toBe(stage);
  });

  // 7384 is 2 hours and 184 seconds, hence "2:03:04".
  it('counts hours from an hour on', () => {
    expect([65, 3599, 7384, 93_661].map(clockText)).toEqual(['1:05', '59:59', '2:03:04', '26:01:01']);
  });
});
