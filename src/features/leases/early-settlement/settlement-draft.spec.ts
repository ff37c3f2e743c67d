/*
 * Checks that a draft reads its total from the bank's formatted text, thousands comma included,
 * and has none when the text holds no number.
 */
import { LeaseEarlySettlement } from '#api/records/leases/settlement';

import { SettlementDraft } from './settlement-draft';

describe('the total of a settlement', () => {
  it.each([
    ['48,775.00', 48_775],
    ['', undefined],
    ['on request', undefined],
  ])('reads "%s" as %s', (totalAmountToBePaid, value) => {
    const draft = new SettlementDraft();
    draft.preLoadResponse = new LeaseEarlySettlement({ feesDto: { totalAmountToBePaid } });
    // The optional chaining matters: for the last two cases there is no total at all, not one with
    // an empty value.
    expect(draft.total?.value).toBe(value);
  });
});
