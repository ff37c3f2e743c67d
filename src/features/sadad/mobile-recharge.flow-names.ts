/** The prepaid numbers that the customer tops up. */
export const privateSADADMobilePage = {
  moduleName: 'private/sadad-mobile',
  flowName: 'sadad-mobile',
  steps: { mobilePage: 'mobilePage' },
} as const;

export const privateAddMobile = {
  moduleName: 'private/addMobile',
  flowName: 'addMobile',
  steps: { addMobile: 'addMobile', review: 'review', addSuccess: 'addSuccess' },
  events: { done: 'done' },
} as const;
