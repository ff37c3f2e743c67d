import { record } from '#core/records/record';

import { MoiPayment } from '../government/payments';
import { OlpTransferTransaction } from '../sadad/account-transactions';
import { BillPayment, MultiBillPayment } from '../sadad/bills';
import { MultiBillMobilityPayment } from '../sadad/mobile-recharge';
import { OwnTransfer, Transfer } from './transfer';

export class FavouriteItem extends /* @__PURE__ */ record({
  favouriteId: 'string',
  favouriteNickname: 'string',
  frequencyDescription: 'string',
  transactionType: 'string',
}) {}

export class FavouriteSummary extends /* @__PURE__ */ record({
  dayOfMonth: 'number',
  dayOfWeek: 'number',
  description: 'string',
  endDate: 'string',
  favouriteId: 'string',
  favouriteNickname: 'string',
  favouriteTransactionType: 'string',
  frequency: 'string',
  frequencyDescription: 'string',
  pushFlag: 'boolean',
  smsFlag: 'boolean',
  startDate: 'string',
  transactionTypeDescription: 'string',
}) {}

export class FavouriteDetails extends /* @__PURE__ */ record({
  dayOfMonth: 'number',
  dayOfWeek: 'number',
  description: 'string',
  endDate: 'string',
  favouriteId: 'string',
  favouriteNickname: 'string',
  favouriteTransactionType: 'string',
  frequency: 'string',
  frequencyDescription: 'string',
  moiPayment: MoiPayment,
  multiBillMobilityPayment: MultiBillMobilityPayment,
  multiBillPayment: MultiBillPayment,
  ownTransfer: OwnTransfer,
  p2pTransfer: Transfer,
  pushFlag: 'boolean',
  sadadTransfer: OlpTransferTransaction,
  smsFlag: 'boolean',
  startDate: 'string',
  transactionTypeDescription: 'string',
  transfer: Transfer,
}) {}

export class FavouriteCreateRequest extends /* @__PURE__ */ record({
  billPayment: BillPayment,
  dayOfMonth: 'number',
  dayOfWeek: 'number',
  endDate: 'string',
  favouriteNickname: 'string',
  favouriteToReplace: 'string',
  frequency: 'string',
  moiPayment: MoiPayment,
  multiBillMobilityPayment: MultiBillMobilityPayment,
  multiBillPayment: MultiBillPayment,
  ownTransfer: OwnTransfer,
  p2pTransfer: Transfer,
  pushFlag: 'boolean',
  sadadTransfer: OlpTransferTransaction,
  smsFlag: 'boolean',
  startDate: 'string',
  transfer: Transfer,
}) {}
