/*
 * Tests that car details are shown only for the lease that is selected, even when answers arrive
 * after the selection has changed. The real facades run against a fake details API whose answers
 * the test releases by hand. It selects two leases in turn, lets the earlier request answer last,
 * and then goes back to the first lease.
 */
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { AlAssetDetails } from '#api/records/leases/auto-leases';

import { AlAssetDetailsPrivateApi } from './api/al-asset-details-private.api';
import { AutoLeasingsPrivateApi } from './api/auto-leasings-private.api';
import { InsurancePolicyPrivateApi } from './api/insurance-policy-private.api';
import { ManageDriverPrivateApi } from './api/manage-driver-private.api';
import { AutoLeaseManagementFacade } from './lease-management.facade';
import { AutoLeaseFacade } from './leases.facade';

describe('the details of a car', () => {
  it('are never those of another lease, however late they come', () => {
    // Subjects stay silent until told to emit, so the test controls the order of the answers. The
    // position in the array is the account index: `responses[1]` answers for the lease with id 1.
    const responses = [new Subject<AlAssetDetails>(), new Subject<AlAssetDetails>()] as const;
    const getAlAssetDetailsPrivateByAccountIndex = ({ params }: { params: { accountIndex: 0 | 1 } }) =>
      responses[params.accountIndex];
    // The other three APIs are empty objects, enough to create the facades; a call to one of their
    // methods would fail the test.
    TestBed.configureTestingModule({
      providers: [
        { provide: AlAssetDetailsPrivateApi, useValue: { getAlAssetDetailsPrivateByAccountIndex } },
        [AutoLeasingsPrivateApi, InsurancePolicyPrivateApi, ManageDriverPrivateApi].map((provide) => ({
          provide,
          useValue: {},
        })),
      ],
    });
    const [leases, facade] = [TestBed.inject(AutoLeaseFacade), TestBed.inject(AutoLeaseManagementFacade)];
    // Lease 1 is asked for first and lease 0 second, so lease 0 is selected while both requests
    // are still open.
    for (const id of [1, 0]) {
      leases.selectedLeaseAccount = new Account({ id, number: `lease ${id}` });
      facade.loadLeaseAccountDetails().subscribe();
    }

    // The current lease answers first and the abandoned one afterwards. If the late answer were
    // simply stored, the next line would find "lease 1".
    responses[0].next(new AlAssetDetails({ accountNumber: 'lease 0' }));
    responses[1].next(new AlAssetDetails({ accountNumber: 'lease 1' }));
    expect(facade.alAssetDetails?.accountNumber).toBe('lease 0');

    // Going back to lease 1 must show nothing until it is loaded again: neither the details of
    // lease 0 nor the answer that came too late.
    leases.selectedLeaseAccount = new Account({ id: 1, number: 'lease 1' });
    expect(facade.alAssetDetails).toBeUndefined();
  });
});
