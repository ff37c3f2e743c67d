/*
 * Checks UnsettledStorage against a fake WebStorage: old entries go whichever customer they belong
 * to, a customer loads only their own, and a failing storage loses nothing while the app runs.
 */
import { TestBed } from '@angular/core/testing';
import { of, throwError } from 'rxjs';

import { WebStorage } from '#native/storage/web-storage';

import { UnsettledStorage } from './unsettled-storage';

describe('what the device keeps of unsettled transactions', () => {
  const listOn = (storage: object) => {
    TestBed.configureTestingModule({ providers: [{ provide: WebStorage, useValue: storage }] });
    return TestBed.inject(UnsettledStorage).listOf('amal_01');
  };
  const entry = (id: string, hoursAgo = 0) => ({ resource: '/gifts', id, time: Date.now() - hoursAgo * 3_600_000 });

  it('is dropped after a day, whoever it belongs to', async () => {
    const setItem = vi.fn((_key: string, _value: { id: string }[]) => of(undefined));
    // Mixes an empty slot with another customer's entries of 25 and 23 hours, one on either side
    // of the one-day limit.
    const stored = [null, { ...entry('old', 25), customer: 'x' }, { ...entry('young', 23), customer: 'x' }];
    const list = listOn({ getItem: () => of(stored), setItem });
    await list.change((entries) => [...entries, entry('own')]);
    expect(setItem.mock.lastCall?.[1].map(({ id }) => id)).toEqual(['young', 'own']);
    expect(await list.load()).toMatchObject([{ id: 'own' }]);
  });

  it('lasts while the app runs, even if the storage fails', async () => {
    const fail = () => throwError(() => new Error('full'));
    const list = listOn({ getItem: fail, setItem: fail });
    // Both changes start before either has finished, so the second must build on the result of the
    // first; otherwise one id would be lost.
    await Promise.all(['1', '2'].map((id) => list.change((entries) => [...entries, entry(id)])));
    expect(await list.load()).toMatchObject([{ id: '1' }, { id: '2' }]);
  });
});
