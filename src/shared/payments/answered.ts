import { type RecordBase, type RecordClass } from '#core/records/record';

/** What was sent, as the bank has answered it. Whatever the answer leaves out stays as the customer has chosen it. */
export function answered<R extends RecordBase>(sent: R, answer: R | undefined): R {
  const record = new (sent.constructor as RecordClass<R>)(sent);
  record.parse(answer);
  return record;
}
