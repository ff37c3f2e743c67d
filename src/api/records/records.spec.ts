import '#app/private/private.routes'; // the private area makes the names known

import { RecordBase, RecordClass } from '#core/records/record';
import { recordNamed } from '#core/records/record-lookup';

import { AccountTransaction } from './accounts/transactions';
import { PendingTransaction } from './credit-cards/transactions';
import * as catalogue from './testing/all-records';

const classes = Object.entries(catalogue).filter((entry): entry is [string, RecordClass & typeof RecordBase] => {
  return typeof entry[1] === 'function';
});

const plainValues = { number: 5, boolean: false, string: 'text', any: [{ a: null }], Blob: new Blob(['x']) };
const around = {
  single: (value: unknown) => value,
  array: (value: unknown) => [value, value],
  map: (value: unknown) => ({ key: value }),
  arraymap: (value: unknown) => [{ key: value }],
  maparray: (value: unknown) => ({ key: [value] }),
  matrix: (value: unknown) => [[value], []],
};

/** JSON with a value in every field, down to the third record inside another. */
function sampleOf(recordClass: typeof RecordBase, depth = 0): object {
  const fields = Object.entries(recordClass.__props__).map(([name, { type, set }]) => {
    if (typeof type !== 'function') return [name, around[set](plainValues[type])];
    return [name, depth < 3 ? around[set](sampleOf(type as typeof RecordBase, depth + 1)) : null];
  });
  return Object.fromEntries(fields);
}

it('carries every field of every record from the bank and back', () => {
  expect(classes.length).toBeGreaterThan(600);
  for (const [name, recordClass] of classes) {
    const sample = sampleOf(recordClass);
    expect(new recordClass(sample).json(), name).toEqual(sample);
  }
});

it.each([
  ['AccountTransaction', AccountTransaction],
  ['PendingTransaction', PendingTransaction],
])('finds the record of a paged list by its written name %s', (name, recordClass) => {
  expect(recordNamed(name)).toBe(recordClass);
});

it('says so when a paged list names a record that nobody registered', () => {
  expect(() => recordNamed('AccountTransactions')).toThrow('No record is registered as "AccountTransactions"');
});
