/*
 * Checks what adding a number does to the list of numbers and which record is then offered for a
 * top-up. Both facades are real and share one injector, while the API and the transaction call are
 * stubs that answer at once. The helper does the whole add, and each test looks at one effect of
 * it.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of } from 'rxjs';

import { BillDetail } from '#api/records/sadad/bills';
import { TransactionalUtil } from '#core/records/transactional-util';

import { BillsPrivateApi } from '../api/bills-private.api';
import { MobileFacade } from '../mobiles/mobile.facade';
import { operators } from '../mobiles/operators';
import { AddMobileFacade } from './add-mobile.facade';

/** Adds a number of Zain while one of Mobily is ticked. */
async function addNumber(saved: readonly BillDetail[]) {
  TestBed.configureTestingModule({
    providers: [
      { provide: BillsPrivateApi, useValue: { getMobilityList: () => of(saved) } },
      { provide: TransactionalUtil, useValue: { run: () => of({ isSuccessMfa: true }) } },
    ],
  });
  const [facade, mobiles] = [TestBed.inject(AddMobileFacade), TestBed.inject(MobileFacade)];
  // Ticked before the add, since this is the tick that the add has to clear.
  mobiles.choice.toggle(new BillDetail({ biller: '005', subscription: '966540000011' }));
  Object.assign(facade.draft, { biller: operators.find(({ id }) => id === 'ZAIN'), mobileNumber: '966590000001' });
  await firstValueFrom(facade.postMobilityAdd());
  return { facade, mobiles };
}

describe('a new number', () => {
  it('leaves no tick of another operator behind', async () => {
    const { mobiles } = await addNumber([]);
    expect([mobiles.selectedBiller(), mobiles.choice.count()]).toEqual(['ZAIN', 0]);
  });

  // In the first row the saved number equals the entered one, so the record with id 7 is found. In
  // the second it ends in 2 instead of 1, so the entered record is returned, which has no id.
  it.each([
    ['as the list of its operator has it', [new BillDetail({ id: 7, subscription: '966590000001' })], 7],
    ['as it was entered while the list lacks it', [new BillDetail({ id: 8, subscription: '966590000002' })], undefined],
  ])('is topped up %s', async (_how, saved, id) => {
    const { facade } = await addNumber(saved);
    expect(await firstValueFrom(facade.getCreatedMobile())).toMatchObject({ id, subscription: '966590000001' });
  });
});
