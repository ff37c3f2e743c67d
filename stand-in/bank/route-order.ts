import { Router } from 'express';

type Layer = Router['stack'][number];

/** "0001" for /private/v1/accounts/:id, "" for a path without placeholders. */
const placeholdersOf = (path: string) =>
  path
    .split('/')
    .slice(1)
    .map((segment) => (/[:*]/.test(segment) ? '1' : '0'))
    .join('')
    .replace(/0+$/, '');

const rankOf = ({ route }: Layer) => [route?.path ?? ''].flat().map(placeholdersOf).sort().at(-1) ?? '';

/** One router in which a fixed word wins over a placeholder, whichever area each path belongs to. */
export function joinRoutes(routers: readonly Router[]): Router {
  const joined = Router();
  const layers = routers.flatMap(({ stack }) => stack);
  joined.stack.push(...layers.sort((one, other) => rankOf(one).localeCompare(rankOf(other))));
  return joined;
}
