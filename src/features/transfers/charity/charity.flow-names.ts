/**
 * Names the donation flow, its module and its steps, and closes it to links.
 */
export const privateCharity = {
  moduleName: 'private/charity',
  flowName: 'charity',
  steps: {
    detailsPage: 'detailsPage',
    charitySuccess: 'charitySuccess',
    charityFailed: 'charityFailed',
    confirm: 'confirm',
  },
  closedToLinks: true,
} as const;
