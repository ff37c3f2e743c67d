/**
 * Names the two letter flows, whose steps are the same, so that one flow logic can serve both.
 */
export const privateIssueIbanLetter = {
  moduleName: 'private/issueIbanLetter',
  flowName: 'issueIbanLetter',
  steps: { main: 'main', success: 'success' },
} as const;

export const privateIssueBalanceCertificate = {
  moduleName: 'private/issueBalanceCertificate',
  flowName: 'issueBalanceCertificate',
  steps: { main: 'main', success: 'success' },
} as const;
