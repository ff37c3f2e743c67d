import { openRecord, record } from '#core/records/record';

import { ActivityFile } from '../personal-info/details';

export class ContactMeVideoAction extends /* @__PURE__ */ record({
  activityId: 'string',
  arabicFirstName: 'string',
  arabicLastName: 'string',
  cif: 'string',
  dueDate: 'string',
  firstName: 'string',
  lastName: 'string',
  operation: 'string',
  platform: 'string',
  primaryContactId: 'string',
  rmId: 'string',
  searchSpecification: 'string',
  status: 'string',
  type: 'string',
  videoLink: 'string',
}) {}

export class CreateActivityRequest extends /* @__PURE__ */ record({
  attachments: [ActivityFile],
  description: 'string',
  platform: 'string',
  preferredDate: 'string',
  type: 'string',
}) {}

export class FeedbackAfterCallResponseEntry extends /* @__PURE__ */ openRecord({}) {}

export class FeedbackAfterCallRequest extends /* @__PURE__ */ record({
  activityId: 'string',
  activityStatus: 'string',
  campaignId: 'string',
  feedbackResponses: [FeedbackAfterCallResponseEntry],
}) {}

export class FeedbackAfterCallCodeResponse extends /* @__PURE__ */ record({
  affluent: 'string',
  affluentAnswer1: 'string',
  affluentAnswer2: 'string',
  affluentAnswer3: 'string',
  affluentAnswer4: 'string',
  affluentAnswer5: 'string',
  affluentQuestion1: 'string',
  affluentQuestion2: 'string',
  privateBanking: 'string',
  privateBankingAnswer1: 'string',
  privateBankingAnswer2: 'string',
  privateBankingAnswer3: 'string',
  privateBankingAnswer4: 'string',
  privateBankingAnswer5: 'string',
  privateBankingQuestion1: 'string',
  privateBankingQuestion2: 'string',
}) {}

export class EGainGenerateRequest extends /* @__PURE__ */ record({
  subject: 'string',
}) {}

export class EGainGenerateResponse extends /* @__PURE__ */ record({
  cif: 'string',
  email: 'string',
  language: 'string',
  phone: 'string',
  segment: 'string',
  subject: 'string',
  token: 'string',
  username: 'string',
}) {}

export class EGainUrl extends /* @__PURE__ */ openRecord({
  url: 'string',
}) {}

export class VideoCallCreateActivityResponse extends /* @__PURE__ */ openRecord({}) {}
