export const privateAddIncident = {
  moduleName: 'private/addIncident',
  flowName: 'addIncident',
  steps: {
    addIncidentNew: 'addIncidentNew',
    addIncidentFurtherDetails: 'addIncidentFurtherDetails',
    addIncidentSuccess: 'addIncidentSuccess',
  },
} as const;
