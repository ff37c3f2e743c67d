/*
 * Maps the names of payment events and steps to the flows they open. An entry that gives only a
 * flow names no step; a function as second argument supplies the data to open it with.
 */
import { privateActivateEsal } from '#features/esal/esal.flow-names';
import {
  privateAddBeneficiary,
  privateGovernmentPayment,
  privateGovernmentRefund,
} from '#features/government/government.flow-names';
import { privateAddMobile, privateSADADMobilePage } from '#features/sadad/mobile-recharge.flow-names';
import {
  privateActivateBillPayment,
  privateAddSadadBiller,
  privateSadadDashboard,
  privateSadadOneTime,
} from '#features/sadad/sadad.flow-names';

import { type Destinations, toFlow } from '../../destination';

/**
 * Only the payment history passes on the data of the incoming event, beside its step. The other
 * functions take no argument and name just a step.
 */
const { events, steps } = privateSadadDashboard;
/**
 * Steps of this flow serve as keys beside the dashboard's own events. All names share one object,
 * so if two had the same value, the later entry would silently replace the earlier.
 */
const esal = privateActivateEsal.steps;

/** Where an event about payments leads. */
export const paymentsDestinations: Destinations = {
  [steps.paymentHistory]: toFlow(privateSadadDashboard, ({ data }) => ({ step: steps.paymentHistory, data })),
  [steps.addPayment]: toFlow(privateSadadDashboard, () => ({ step: steps.addPayment })),
  [events.payments]: toFlow(privateActivateBillPayment),
  [events.addSadadBill]: toFlow(privateAddSadadBiller),
  [events.oneTimePayment]: toFlow(privateSadadOneTime),
  [events.mobileRecharge]: toFlow(privateSADADMobilePage),
  [events.addMobile]: toFlow(privateAddMobile),
  [events.esalPayments]: toFlow(privateActivateEsal),
  [esal.esalDashboard]: toFlow(privateActivateEsal),
  [esal.payerIdMaintenance]: toFlow(privateActivateEsal, () => ({ step: esal.payerIdMaintenance })),
  [events.addEsalPayment]: toFlow(privateActivateEsal, () => ({ step: esal.newEsalPayment })),
  [events.governmentPayment]: toFlow(privateGovernmentPayment),
  [events.governmentRefund]: toFlow(privateGovernmentRefund),
  [events.addBeneficiary]: toFlow(privateAddBeneficiary),
};
