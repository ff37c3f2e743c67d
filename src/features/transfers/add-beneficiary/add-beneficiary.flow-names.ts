/** Somebody new: saves them as a beneficiary, or pays them once. It needs the amount of a transfer. */
export const privateAddBeneficiary = {
  moduleName: 'private/add-transfers-beneficiary',
  flowName: 'add-transfers-beneficiary',
  steps: {
    landing: 'landing',
    payWithIban: 'payWithIban',
    recipientsBank: 'recipientsBank',
    payWithMobile: 'payWithMobile',
    payWithMobileP2p: 'payWithMobileP2p',
    payWithEmail: 'payWithEmail',
    qrCode: 'qrCode',
    scanningQrCode: 'scanningQrCode',
    swiftBic: 'swiftBic',
    payWithNationalId: 'payWithNationalId',
    payWithAccount: 'payWithAccount',
    payWithIbanIps: 'payWithIbanIps',
    verifyBeneficiary: 'verifyBeneficiary',
    amountPage: 'amountPage',
  },
  closedToLinks: true,
} as const;
