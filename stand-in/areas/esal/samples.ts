/*
 * Holds the starting payers and invoices, keyed by the sample name of a person. Invoices are
 * joined to payers by payer ID and take their supplier's fields from a shared constant.
 */
import { type Wording } from '#stand-in/bank/language';

export interface Invoice {
  invoiceNumber: string;
  /** Without one it is found by its number only. */
  payerId?: string;
  supplierId: string;
  supplier: Wording;
  /**
   * Zero means paid. Payments lower it in the customer's own copy.
   */
  due: number;
  /**
   * Counted from today, so the samples don't age. A negative number lies in the past, as with -2
   * for two days ago.
   */
  dueInDays: number;
  /** The least that may be paid of it. Without it, only all of it. */
  least?: number;
}

const school = { supplierId: '5001', supplier: ['Horizon Schools', 'مدارس الأفق'] } as const;
const clinic = { supplierId: '5002', supplier: ['Noor Clinic', 'عيادة النور'] } as const;
const builder = { supplierId: '5003', supplier: ['Cedar Maintenance', 'الأرز للصيانة'] } as const;
const payerId = '100200300400';

/**
 * The samples name payers in both languages, while one added later keeps the name that was sent.
 */
export const samplePayers: Record<string, { payerId: string; shortName: Wording | string }[]> = {
  amal_01: [
    { payerId, shortName: ['Family', 'العائلة'] },
    { payerId: '100200300500', shortName: ['Shop', 'المتجر'] },
  ],
};

/**
 * Covers overdue, partly payable and already paid invoices, and two without a payer ID.
 */
export const sampleInvoices: Record<string, Invoice[]> = {
  amal_01: [
    { ...clinic, payerId, invoiceNumber: '90000001', due: 100, dueInDays: -2 },
    { ...school, payerId, invoiceNumber: '90000002', due: 250, least: 50, dueInDays: 7 },
    { ...school, payerId, invoiceNumber: '90000003', due: 1500.5, dueInDays: 21 },
    { ...clinic, payerId, invoiceNumber: '90000004', due: 0, dueInDays: -30 },
    { ...builder, payerId, invoiceNumber: '90000099', due: 250, least: 50, dueInDays: 3 },
    { ...builder, payerId, invoiceNumber: '90000006', due: 20, dueInDays: 14 },
    { ...builder, invoiceNumber: '90000777', due: 640, least: 100, dueInDays: 10 },
    { ...builder, invoiceNumber: 'GC-2026-88', due: 75, dueInDays: 12 },
  ],
};
