import { record } from '#core/records/record';

export class ProcessTask extends /* @__PURE__ */ record({
  assignee: 'string',
  authorizer: 'string',
  authorizerName: 'string',
  creationDate: 'string',
  initiator: 'string',
  initiatorName: 'string',
  processDefinitionId: 'string',
  processDefinitionKey: 'string',
  processFlow: 'string',
  processInstanceId: 'string',
  status: 'string',
  taskDefinitionKey: 'string',
  taskId: 'string',
}) {}
