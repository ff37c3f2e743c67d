/**
 * Names the e-service flows, so that journeys, flow classes and the hub share one constant. The
 * hub compares event names with the flowName. Step keys and step values serve different ends: in
 * the IPS journeys a page is listed under the key, as ipsRegister, while the flow's handler is
 * named after the value, as registerProcess for 'register'. Renaming one of them needs the
 * matching change on its side.
 */
export const privateEservice = {
  moduleName: 'private/e-service',
  flowName: 'e-service',
  steps: { manager: 'manager' },
} as const;

export const E_SERVICE_SIMAH_FLOWS = {
  moduleName: 'private/e-service-simah',
  flowName: 'e-service-simah',
  steps: { register: 'register', success: 'success' },
} as const;

export const eServiceAbsherAcivation = {
  moduleName: 'private/e-service-absher',
  flowName: 'e-service-absher-activation',
  steps: { absherActivation: 'activation', absherSuccess: 'success' },
} as const;

/**
 * Shares its moduleName with the activation, so the flowName tells the two apart.
 */
export const eServiceAbsherManagement = {
  moduleName: 'private/e-service-absher',
  flowName: 'e-service-absher-management',
  steps: { absherView: 'view' },
  closedToLinks: true,
} as const;

/**
 * Both flows use the key ipsSuccess, but their journeys load different pages for it.
 */
export const E_SERVICE_IPS_FLOWS = {
  registration: {
    moduleName: 'private/e-service-ips',
    flowName: 'registration',
    steps: { ipsRegister: 'register', ipsSuccess: 'success' },
  },
  manage: {
    moduleName: 'private/e-service-ips',
    flowName: 'manage',
    steps: { ipsList: 'list', ipsSuccess: 'success' },
  },
} as const;

export const eservicePelixRegister = {
  moduleName: 'private/e-service-pelix',
  flowName: 'e-service-pelix-register',
  steps: { register: 'register', success: 'success' },
} as const;

export const eservicePelixManage = {
  moduleName: 'private/e-service-pelix',
  flowName: 'e-service-pelix-manage',
  steps: { activeQr: 'activeQr', success: 'success', succesPrimary: 'succesPrimary' },
} as const;

export const E_SERVICE_VELTRA_FLOWS = {
  activation: {
    moduleName: 'private/e-service-veltra',
    flowName: 'e-service-veltra-activation',
    steps: { register: 'register', activation: 'activation', success: 'success' },
  },
  modification: {
    moduleName: 'private/e-service-veltra',
    flowName: 'e-service-veltra-modification',
    steps: { status: 'status', success: 'success' },
    closedToLinks: true,
  },
} as const;
