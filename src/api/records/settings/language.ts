import { record } from '#core/records/record';

export class LanguageDetailsRest extends /* @__PURE__ */ record({
  arabic: 'string',
  code: 'string',
  direction: 'string',
  enable: 'boolean',
  english: 'string',
}) {}

export class FavouriteLanguageChange extends /* @__PURE__ */ record({
  newFavouriteLanguageId: 'string',
  previousFavouriteLanguageId: 'string',
}) {}
