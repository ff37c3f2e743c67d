/** Changes the delivery address: for good with `isPermanentAddress`, else for the application under way. */
export const deliveryAddressEdit = {
  moduleName: 'private/deliveryAddressEdit',
  flowName: 'deliveryAddressEdit',
  steps: { deliveryAddress: 'deliveryAddress' },
  closedToLinks: true,
} as const;
