import { openRecord, record } from '#core/records/record';

export class AmlPurposeDescription extends /* @__PURE__ */ record({
  category: 'string',
  categoryDesc: 'string',
  purposeCode: 'string',
  purposeCodeDesc: 'string',
  relationship: 'string',
  relationshipDesc: 'string',
  secondLevelPurposeCode: 'string',
  secondLevelPurposeCodeDesc: 'string',
}) {}

export class AmlRelationship extends /* @__PURE__ */ record({
  relationship: 'string',
  relationshipDesc: 'string',
}) {}

export class AmlSecondLevelPurpose extends /* @__PURE__ */ record({
  relationShips: [AmlRelationship],
  secondLevelPurposeCode: 'string',
  secondLevelPurposeCodeDesc: 'string',
}) {}

export class AmlPurpose extends /* @__PURE__ */ record({
  purposeCode: 'string',
  purposeCodeDesc: 'string',
  secondLevelPurposes: [AmlSecondLevelPurpose],
}) {}

export class AmlPurposeCategory extends /* @__PURE__ */ record({
  category: 'string',
  categoryDesc: 'string',
  purposes: [AmlPurpose],
}) {}

export class AmlSimplePurpose extends /* @__PURE__ */ record({
  purposeCode: 'string',
  purposeCodeDesc: 'string',
}) {}

export class AmlSimplePurposeCategory extends /* @__PURE__ */ record({
  category: 'string',
  categoryDesc: 'string',
  purposes: [AmlSimplePurpose],
}) {}

export class KeyListPurposesResponse extends /* @__PURE__ */ openRecord({}) {}

export class Purpose extends /* @__PURE__ */ openRecord({
  code: 'any',
  description: 'string',
}) {}

/** A heading with its purposes. An entry without `purposes` is itself one. */
export class PurposesResponse extends /* @__PURE__ */ openRecord({
  description: 'string',
  purposes: [Purpose],
}) {}
