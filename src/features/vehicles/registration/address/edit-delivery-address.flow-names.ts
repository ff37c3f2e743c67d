/**
 * Names the address flow and its single step for other files.
 */
export const editDeliveryAddress = {
  moduleName: 'private/edit-delivery-address',
  flowName: 'editDeliveryAddress',
  steps: { deliveryAddress: 'deliveryAddress' },
  closedToLinks: true,
} as const;
