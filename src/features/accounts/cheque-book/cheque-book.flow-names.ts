/**
 * Names shared by the cheque book's flow, pages and routes.
 */
export const privateChequeBook = {
  moduleName: 'private/chequeBook',
  flowName: 'chequeBook',
  steps: { details: 'details', summary: 'summary', success: 'success' },
  events: { done: 'done' },
} as const;
