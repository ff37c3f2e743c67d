/*
 * Checks how records built from a table of fields take JSON in and write it back. A value that
 * fits its field survives the way through the constructor and `json()`; one that doesn't leaves
 * the field as it was. Further tests cover which nested records are shared, the order of the
 * fields, and open records, which carry undeclared members along. The classes at the top serve
 * several tests, but each test builds its own instances.
 */
import { openRecord, openTransaction, property, record, RecordBase, transaction } from './record';

class Money extends record({ currency: 'string', value: 'number' }) {}
/**
 * `'self'` stands for the class being declared, which can't be named yet in its own `extends`
 * clause.
 */
class Trouble extends record({ cause: 'self', message: 'string', suppressed: ['self'] }) {}
/**
 * Covers each kind of value and each shape. Shapes read from the outside in: `lists` is a list of
 * maps, `groups` a map of lists.
 */
class Sample extends record({
  any: 'any',
  blob: 'Blob',
  flag: 'boolean',
  grid: [['string']],
  groups: { map: [Money] },
  list: ['string'],
  lists: [{ map: 'number' }],
  money: Money,
  moneys: [Money],
  names: { map: 'string' },
  number: 'number',
  text: 'string',
}) {}

type Field = Exclude<keyof Sample, keyof RecordBase>;

describe('a record', () => {
  it.each<[Field, unknown]>([
    ['text', ''],
    ['number', 0],
    ['number', NaN],
    ['flag', false],
    ['blob', new Blob(['x'])],
    ['any', null],
    ['any', [{ a: 1 }]],
    ['list', []],
    ['list', ['a', 'b']],
    ['names', {}],
    ['names', { a: 'b' }],
    ['grid', [['a'], []]],
    ['lists', [{ a: 1 }, {}]],
    ['money', { currency: 'SAR', value: 5 }],
    ['moneys', [{ currency: 'SAR', value: 5 }]],
    ['groups', { a: [{ currency: 'SAR', value: 5 }] }],
  ])('keeps %s: %j and writes it back', (name, value) => {
    const json = new Sample({ [name]: value }).json();
    // Only null and undefined are written as null, so '', 0, NaN and false must come back
    // unchanged. The empty sample fills in the other fields.
    expect(json).toEqual({ ...new Sample().json(), [name]: value });
  });

  it.each<[Field, unknown]>([
    ['text', 5],
    ['text', null],
    ['text', ['a']],
    ['number', '5'],
    ['flag', 'true'],
    ['blob', 'x'],
    ['list', 'a'],
    ['list', ['a', 5]],
    ['names', ['a']],
    ['names', { a: 'b', c: null }],
    ['grid', ['a']],
    ['grid', [['a'], [5]]],
    ['lists', [{ a: '1' }]],
    ['money', [{ value: 5 }]],
    ['money', new Date()],
    ['money', null],
    ['moneys', { value: 5 }],
    ['moneys', [{ value: 5 }, 'x']],
    ['groups', { a: { value: 5 } }],
  ])('drops %s: %j and keeps what it had', (name, value) => {
    // A single wrong item rejects the whole container: `['a', 5]` leaves `['old']` in place and
    // doesn't become `['a']`.
    const before = { flag: true, list: ['old'], money: { value: 1 }, names: { a: 'old' }, number: 1, text: 'old' };
    const sample = new Sample(before);
    sample.parse({ [name]: value });
    expect(sample.json()).toEqual(new Sample(before).json());
  });

  it('writes every declared field in order, absent ones as null, and nothing else', () => {
    const json = new Money(JSON.parse('{"value":5,"other":1}')).json();
    // Compared as text, because `toEqual` ignores the order of members.
    expect(JSON.stringify(json)).toBe('{"currency":null,"value":5}');
  });

  it('turns what it is given into records of the declared class, but keeps a record of that class', () => {
    const money = new Money({ value: 1 });
    const { money: kept, moneys } = new Sample({ money, moneys: [money, { value: 2 }] });
    expect(kept).toBe(money);
    expect(moneys?.[0]).toBe(money);
    expect(moneys?.[1]).toBeInstanceOf(Money);
  });

  it('is built from another record, whole or spread, without sharing the records inside', () => {
    class Payment extends record({ money: Money, text: 'string' }) {}
    const sample = new Sample({ money: { value: 1 }, text: 'rent' });
    // A record passed whole is read through `json()`, so the payment gets a `Money` of its own and
    // still has 1 after the change below.
    const payment = new Payment(sample);
    sample.money!.value = 2;
    expect(payment.json()).toEqual({ money: { currency: null, value: 1 }, text: 'rent' });
    // A spread takes the fields as they are now, so the changed value 2 arrives.
    expect(new Payment({ ...sample, text: 'gift' }).json()).toEqual({
      money: { currency: null, value: 2 },
      text: 'gift',
    });
  });

  it('shows its values to whoever copies or compares it', () => {
    // The spread finds the fields because their accessors are enumerable and lie on the record
    // itself, not on its prototype.
    expect({ ...new Money({ value: 1 }) }).toEqual({ currency: undefined, value: 1 });
    expect(new Money({ value: 1 })).not.toEqual(new Money({ value: 2 }));
  });

  it('may hold records of its own class', () => {
    const trouble = new Trouble({ cause: { cause: { message: 'root' } }, suppressed: [{ message: 'other' }] });
    expect(trouble.cause?.cause?.message).toBe('root');
    // An absent `cause` is written as null, not as an empty record, and so the nesting ends.
    expect(trouble.json()['suppressed']).toEqual([{ cause: null, message: 'other', suppressed: null }]);
  });

  it('refuses a type that does not exist', () => {
    // `property` itself throws, before its declarator is applied to any class; `as never` gets the
    // wrong type past the compiler.
    expect(() => property({ type: 'text' as never, set: 'single' })).toThrow(
      new TypeError(
        'Type text is not allowed in property configuration. ' +
          'Allowed types are [number,boolean,string,function,Blob,any] where function is a constructor',
      ),
    );
  });

  it('has the nine fields of a transaction among its own, in order', () => {
    class Payment extends transaction({ amount: Money, note: 'string' }) {}
    // The names are in alphabetical order, so `amount` and `note` fall among the shared fields
    // instead of after them.
    expect(Object.keys(new Payment().json()).join(' ')).toBe(
      'alreadyExecuted amount correlationId id mfatype note otpCode owner state timestamp type',
    );
  });
});

describe('an open record', () => {
  class AccountType extends openRecord({ category: 'string' }) {}
  class Freeze extends openTransaction({ accountType: AccountType }) {}

  it('carries what it does not declare through load, change and sending back', () => {
    const answer = JSON.parse('{"zone":{"a":[1]},"accountType":{"code":7,"category":"GOLD"},"id":"1","state":"READY"}');
    const freeze = new Freeze(answer);
    freeze.state = 'SUCCESS';
    // Undeclared members such as `zone` are plain properties of the record, so the spread takes
    // them along too.
    const copy = new Freeze({ ...freeze, otpCode: '1234' });

    expect(copy.json()).toMatchObject({
      accountType: { category: 'GOLD', code: 7 },
      id: '1',
      otpCode: '1234',
      state: 'SUCCESS',
      zone: { a: [1] },
    });
    // `zone` came first in the answer, but declared fields are written before undeclared ones.
    expect(Object.keys(copy.json()).at(-1)).toBe('zone');
  });

  it('still drops a wrong value of a declared field and is not broken by hostile names', () => {
    // `JSON.parse` makes `__proto__` an ordinary member, whereas an object literal would set the
    // prototype with it.
    const type = new AccountType(JSON.parse('{"category":5,"json":1,"__proto__":{"code":1}}'));
    expect(type.json()).toEqual({ category: null });
    // Had `__proto__` been assigned, the record would have lost its class and, with it, its
    // methods.
    expect(type).toBeInstanceOf(RecordBase);
  });
});
