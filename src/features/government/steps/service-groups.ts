import { comparable } from '#kit/forms/models/search-text';

import type { GovernmentService } from '../government-request';

/** The services that hold every word of the search, under the names of their billers. */
export function serviceGroups(services: readonly GovernmentService[], search: string) {
  const words = comparable(search).split(/\s+/);
  const found = services.filter(({ name }) => words.every((word) => comparable(name).includes(word)));
  return [...new Set(found.map(({ billerName }) => billerName))].map((biller) => ({
    biller,
    rows: found.filter(({ billerName }) => billerName === biller).map(({ key, name }) => ({ id: key, text: name })),
  }));
}
