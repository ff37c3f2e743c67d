/*
 * Tests two rules of the driver requests: how a new driver gets a serial number, and which dates a
 * renewal sends.
 */
import { DriverDetail } from '#api/records/leases/auto-leases';
import { FeeFetchRest } from '#api/records/vehicles/driving-authorisations';
import { readBankDay } from '#shared/wording/bank-day';

import { DriverDraft } from './driver-draft';
import { freeSerialNumber, renewalRequest } from './driver-requests';

describe('the requests for a driver', () => {
  // The last case has a gap. With 3 and 1 taken, counting the drivers and adding one would give 3,
  // which is in use, and the highest plus one would give 4; the right answer is 2.
  it.each([
    [[], '1'],
    [['1', '2'], '3'],
    [['3', '1'], '2'],
  ])('numbers a new driver beside %j', (taken, free) => {
    expect(freeSerialNumber(taken.map((serialNumber) => new DriverDetail({ serialNumber })))).toBe(free);
  });

  it("renews with the form's dates and leaves the lease's own record alone", () => {
    const draft = new DriverDraft();
    draft.localAuthRenewalInfo = new DriverDetail({ idExpiryDate: '1440-01-01' });
    draft.autoLeaseDriverInfo.idExpiryDate = readBankDay('1451-03-04');
    draft.autoLeaseDriverInfo.licenseExpiryDate = readBankDay('1452-05-06');
    const { driverDetail } = renewalRequest(draft, undefined, new FeeFetchRest());
    expect(driverDetail).toMatchObject({ idExpiryDate: '1451-03-04', licenseExpiryDate: '1452-05-06' });
    // The draft holds the lease's own driver object, so a request that wrote into it would change
    // the driver there even if the renewal then failed.
    expect(draft.localAuthRenewalInfo.idExpiryDate).toBe('1440-01-01');
  });
});
