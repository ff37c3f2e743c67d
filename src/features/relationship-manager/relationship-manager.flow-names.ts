/**
 * Names the flow and its steps once, as literal types for pages and flow.
 */
export const privateRelationshipManager = {
  moduleName: 'private/relationshipManager',
  flowName: 'relationshipManager',
  steps: {
    landing: 'landing',
    selectType: 'selectType',
    scheduleVideoCall: 'scheduleVideoCall',
    privateVideoChat: 'privateVideoChat',
    success: 'success',
  },
} as const;
