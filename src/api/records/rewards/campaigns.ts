import { record } from '#core/records/record';

export class BannerRest extends /* @__PURE__ */ record({
  contentType: 'string',
  id: 'string',
  keyFlow: 'string',
  name: 'string',
  url: 'string',
}) {}

export class CampaignAction extends /* @__PURE__ */ record({
  actionDescription: 'string',
  actionType: 'string',
  campaignId: 'string',
  internalPage: 'boolean',
  landingPage: 'string',
  landingPageParam: 'string',
  selected: 'boolean',
}) {}

export class CampaignImage extends /* @__PURE__ */ record({
  content: 'string',
  contentType: 'string',
  id: 'string',
}) {}

export class CampaignCard extends /* @__PURE__ */ record({
  actions: [CampaignAction],
  channel: 'string',
  description: 'string',
  id: 'string',
  image: CampaignImage,
  otherServiceName: 'string',
  priority: 'number',
  serviceName: 'string',
  serviceType: 'string',
  subChannel: 'string',
  title: 'string',
}) {}
