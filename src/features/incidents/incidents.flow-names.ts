/**
 * Holds the module, flow and step names of the two incident flows as literal constants, shared by
 * the flow classes and the journeys.
 */
export const privateAddIncident = {
  moduleName: 'private/addIncident',
  flowName: 'addIncident',
  steps: {
    addIncidentNew: 'addIncidentNew',
    addIncidentFurtherDetails: 'addIncidentFurtherDetails',
    addIncidentSuccess: 'addIncidentSuccess',
  },
} as const;

export const privateIncidentsAndComplaints = {
  moduleName: 'private/incidentsAndComplaints',
  flowName: 'incidentsAndComplaints',
  steps: { incidentsAndComplaintsList: 'incidentsAndComplaintsList' },
} as const;
