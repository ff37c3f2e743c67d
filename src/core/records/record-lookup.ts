import type { RecordClass } from './record-base';

const named = new Map<string, RecordClass>();

/** Makes records known by their written names, because the production build shortens the names of classes. */
export function registerRecords(records: Readonly<Record<string, RecordClass>>): void {
  for (const [name, record] of Object.entries(records)) named.set(name, record);
}

/** The record class with this written name. */
export function recordNamed(name: string): RecordClass {
  const record = named.get(name);
  if (!record) throw new Error(`No record is registered as "${name}": import its table, or give the class itself`);
  return record;
}
