import type { GovernmentService } from '../government-request';

/** Case, accents and the hamza on an alif make no difference. */
const plain = (text: string) => text.normalize('NFKD').replace(/\p{M}/gu, '').toLowerCase();

/** The services that hold every word of the search, under the names of their billers. */
export function serviceGroups(services: readonly GovernmentService[], search: string) {
  const words = plain(search).split(/\s+/);
  const found = services.filter(({ name }) => words.every((word) => plain(name).includes(word)));
  return [...new Set(found.map(({ billerName }) => billerName))].map((biller) => ({
    biller,
    rows: found.filter(({ billerName }) => billerName === biller).map(({ key, name }) => ({ id: key, text: name })),
  }));
}
