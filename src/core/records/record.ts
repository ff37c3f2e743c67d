import type { PropertyDeclaration, PropertyShape, RecordClass } from './record-base';
import { OpenRecordBase, property, RecordBase } from './record-base';

export { RecordBase, property };
export type { JsonObject, RecordClass } from './record-base';

interface Kinds {
  number: number;
  boolean: boolean;
  string: string;
  Blob: Blob;
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- the API does not say what it sends
  any: any;
}
/** A kind of value, a record class, or `self` for a record of the same class. */
type One = keyof Kinds | RecordClass | 'self';
/** One value, a list `[X]`, a map `{ map: X }`, or one of these inside another. */
type Field = One | readonly [One | readonly [One] | { readonly map: One }] | { readonly map: One | readonly [One] };
type Fields = Readonly<Record<string, Field>>;

type Read<T, F extends Fields> = T extends keyof Kinds
  ? Kinds[T]
  : T extends RecordClass<infer R>
    ? R
    : T extends 'self'
      ? RecordBase & Values<F>
      : T extends readonly [infer E]
        ? Read<E, F>[]
        : T extends { readonly map: infer E }
          ? Record<string, Read<E, F>>
          : never;
type Values<F extends Fields> = { -readonly [K in keyof F]?: Read<F[K], F> };

/** What a record is built from: its fields, with a plain object for each record inside. Null counts as absent. */
type Given<T, F extends Fields> = T extends keyof Kinds
  ? Kinds[T]
  : T extends new (values?: infer V) => RecordBase
    ? V
    : T extends 'self'
      ? GivenValues<F>
      : T extends readonly [infer E]
        ? readonly Given<E, F>[]
        : T extends { readonly map: infer E }
          ? Readonly<Record<string, Given<E, F>>>
          : never;
type GivenValues<F extends Fields> = { readonly [K in keyof F]?: Given<F[K], F> | null };

type RecordOf<F extends Fields> = new (values?: GivenValues<F> | null) => RecordBase & Values<F>;
type OpenRecordOf<F extends Fields> = new (values?: GivenValues<F> | null) => OpenRecordBase & Values<F>;

const transactionFields = {
  alreadyExecuted: 'boolean',
  correlationId: 'string',
  id: 'string',
  mfatype: 'string',
  otpCode: 'string',
  owner: 'string',
  state: 'string',
  timestamp: 'string',
  type: 'string',
} as const satisfies Fields;
type TransactionFields = typeof transactionFields;

/** Makes the base of a record class: `class Bill extends record({ amount: Amount, lines: [BillLine], id: 'number' }) {}`. */
export function record<const F extends Fields>(fields: F): RecordOf<F> {
  return declare(class extends RecordBase {}, fields) as RecordOf<F>;
}

/** A record that keeps and writes back members it does not declare: the API has more fields than we know. */
export function openRecord<const F extends Fields>(fields: F): OpenRecordOf<F> {
  return declare(class extends OpenRecordBase {}, fields) as OpenRecordOf<F>;
}

/** A record that goes through the two-phase protocol: it has the nine fields of every transaction too. */
export function transaction<const F extends Fields>(fields: F): RecordOf<F & TransactionFields> {
  return record(inOrder({ ...fields, ...transactionFields })) as RecordOf<F & TransactionFields>;
}

/** An open record with the nine fields of every transaction. */
export function openTransaction<const F extends Fields>(fields: F): OpenRecordOf<F & TransactionFields> {
  return openRecord(inOrder({ ...fields, ...transactionFields })) as OpenRecordOf<F & TransactionFields>;
}

function declare(recordClass: typeof RecordBase, fields: Fields): unknown {
  for (const [name, field] of Object.entries(fields)) {
    property(declarationOf(field, recordClass))(recordClass.prototype, name);
  }
  return recordClass;
}

/** `[{ map: X }]` is an "arraymap" of X: each container adds its name to the shape. */
function declarationOf(field: Field, self: RecordClass, shape = ''): PropertyDeclaration {
  if (field instanceof Array) return declarationOf(field[0], self, `${shape}array`);
  if (typeof field === 'object') return declarationOf(field.map, self, `${shape}map`);
  const set = shape === 'arrayarray' ? 'matrix' : shape || 'single';
  return { type: field === 'self' ? self : field, set: set as PropertyShape };
}

function inOrder(fields: Fields): Fields {
  return Object.fromEntries(Object.entries(fields).sort(([a], [b]) => (a < b ? -1 : 1)));
}
