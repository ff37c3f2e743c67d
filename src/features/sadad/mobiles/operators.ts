/** How the bank names an operator in requests. */
export type MobilityType = 'MOBILY' | 'SAWA' | 'ZAIN' | 'LEBARA' | 'VIRGIN';

export interface Operator {
  /**
   * The value sent as the type when the saved numbers are requested.
   */
  readonly id: MobilityType;
  /** Its code as a Sadad biller. */
  readonly biller: string;
  readonly text: string;
}

/**
 * The text key can't be derived from the id: SAWA goes with stc and LEBARA with go. Biller codes
 * are strings because a number would lose the leading zeros, turning 005 into 5.
 */
export const operators: readonly Operator[] = [
  { id: 'MOBILY', biller: '005', text: 'private.sadadMobileDashboard.telecom_provider.mobily' },
  { id: 'SAWA', biller: '001', text: 'private.sadadMobileDashboard.telecom_provider.stc' },
  { id: 'ZAIN', biller: '044', text: 'private.sadadMobileDashboard.telecom_provider.zain' },
  { id: 'LEBARA', biller: '184', text: 'private.sadadMobileDashboard.telecom_provider.go' },
  { id: 'VIRGIN', biller: '151', text: 'private.sadadMobileDashboard.telecom_provider.virgin' },
];
