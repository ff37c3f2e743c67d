/**
 * Names the flows of the vehicle services, each with its module and its steps. With "as const"
 * every string keeps its literal type and is read-only, so the compiler can tell one step from
 * another. In each map of steps the key and the value are the same word and should be changed
 * together.
 */
export const privateAutoLeaseDriver = {
  moduleName: 'private/autoLeaseDriver',
  flowName: 'autoLeaseDriver',
  steps: {
    addDriver: 'addDriver',
    reviewDetails: 'reviewDetails',
    success: 'success',
    failure: 'failure',
    driveLocally: 'driveLocally',
  },
  closedToLinks: true,
} as const;

/**
 * The bad ending is called "unsuccessful" here but "failure" in the driver flow, so the step names
 * cannot be swapped between the two.
 */
export const privateAutoLeaseDriveAbroad = {
  moduleName: 'private/autoLeaseDriveAbroad',
  flowName: 'autoLeaseDriveAbroad',
  steps: {
    manage: 'manage',
    request: 'request',
    insurance: 'insurance',
    salary: 'salary',
    payment: 'payment',
    success: 'success',
    unsuccessful: 'unsuccessful',
  },
  closedToLinks: true,
} as const;

/**
 * This flow has no steps of its own for success or failure, unlike the two above.
 */
export const privateCarRegistration = {
  moduleName: 'private/carRegistration',
  flowName: 'carRegistration',
  steps: {
    main: 'main',
    mainCarRegistration: 'mainCarRegistration',
    selectIssue: 'selectIssue',
    registrationForm: 'registrationForm',
    payment: 'payment',
    information: 'information',
    expiration: 'expiration',
    statusReport: 'statusReport',
    review: 'review',
  },
  closedToLinks: true,
} as const;

export const privateAutoLeaseOwnershipTransfer = {
  moduleName: 'private/autoLeaseOwnershipTransfer',
  flowName: 'autoLeaseOwnershipTransfer',
  steps: { review: 'review', documents: 'documents', delivery: 'delivery', confirmation: 'confirmation' },
  closedToLinks: true,
} as const;
