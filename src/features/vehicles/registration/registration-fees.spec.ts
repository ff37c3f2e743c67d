/*
 * Checks which amounts make up the cost of a registration, and when a missing price is an error.
 */
import { FeesResponse } from '#api/records/leases/settlement';

import { registrationFees } from './registration-fees';

describe('the fees of a registration', () => {
  const fees = {
    renewCarRegistrationFee: '1,250.00',
    renewCarRegistrationFeeVAT: '187.50',
    deliveryFee: '20.10',
    deliveryFeeVAT: '3.02',
    ownerShipTransferFees: '500.00',
    totalAmountToBePaid: '51,960.62',
  };

  // 1,250.00 and 187.50 make 1,437.50; the delivery adds 20.10 and 3.02 for 1,460.62, and a
  // penalty of 100.00 leads to 1,560.62. The bank's total and the transfer fee must not show up,
  // and a penalty of 0.00 has to vanish.
  it.each([
    [true, '0.00', 1460.62, undefined],
    [false, '0.00', 1437.5, undefined],
    [true, '100.00', 1560.62, 100],
  ])('adds only its own (delivered: %s, penalty %s)', (isDelivered, lateRegistrationPenalty, total, penalty) => {
    const found = registrationFees(new FeesResponse({ ...fees, lateRegistrationPenalty }), isDelivered);
    expect([found.total.value, found.lateRegistrationPenalty?.value]).toEqual([total, penalty]);
  });

  // The third argument, false, means that nothing is ordered yet: a delivery without a price is
  // left out, while one priced at 20.00 counts, even without VAT.
  it('must be known, but for a delivery that nobody has ordered', () => {
    const withoutDelivery = new FeesResponse({ ...fees, deliveryFee: undefined });
    expect(() => registrationFees(withoutDelivery, true)).toThrow('no price');
    expect(registrationFees(withoutDelivery, true, false).total.value).toBe(1437.5);
    const withoutVAT = new FeesResponse({ renewCarRegistrationFee: '100.00', deliveryFee: '20.00' });
    expect(registrationFees(withoutVAT, true, false).total.value).toBe(120);
    expect(() => registrationFees(new FeesResponse({ ...fees, renewCarRegistrationFee: '' }), false)).toThrow(
      'no price',
    );
  });
});
