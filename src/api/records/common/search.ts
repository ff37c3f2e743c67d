import { record } from '#core/records/record';

export class KeywordSearchResult extends /* @__PURE__ */ record({
  keyword: 'string',
  redirectLink: 'string',
  searchResult: 'string',
}) {}

export class SearchIndexItem extends /* @__PURE__ */ record({
  description: 'string',
  id: 'string',
  key: 'string',
  key_ar: 'string',
  key_en: 'string',
  name: 'string',
  parent: 'string',
  path: 'string',
  roles: 'string',
}) {}
