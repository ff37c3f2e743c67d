import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { SadadPayer } from '#api/records/esal/payers';
import { SadadMOIPaymentHistoryFilter } from '#api/records/government/payment-history';
import { MOIApplicationConfig, MOIBiller } from '#api/records/government/payments';
import { MOIRefundFilter } from '#api/records/government/refunds';
import { SadadPaymentHistoryFilter } from '#api/records/sadad/payment-history';
import { invoiceSearch } from '#features/esal/esal.types';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import {
  amountField,
  amountsInOrder,
  choiceField,
  criterion,
  EVERY_OPTION,
  FilterFormModel,
  periodField,
  periodOf,
  textField,
} from '#shared/payments/filter-fields';

import { BillerFilterFormModel, withEveryOption } from '../billers/biller-filter';

const channels = [
  [EVERY_OPTION, 'private.sadadDashboard.channels.all_channels'],
  ['3', 'private.sadadDashboard.channels.automatic_teller_machine'],
  ['2', 'private.sadadDashboard.channels.branch'],
  ['4', 'private.sadadDashboard.channels.internet_corporate_banking'],
  ['5', 'private.sadadDashboard.channels.internet_retail_banking'],
  ['1', 'private.sadadDashboard.channels.phone_banking'],
];
const searchTypes = [
  ['INVOICE_NUMBER', 'private.sadadDashboard.inputs.filter_by_invoice_no'],
  ['PAYER_ID', 'private.sadadDashboard.inputs.filter_by_payer'],
];

const selectAll = (): string => inject(TranslateService).instant('private.sadadDashboard.inputs.select_all');
const timePeriod = () =>
  periodField(
    'private.sadadDashboard.inputs.time_period',
    'private.sadadDashboard.inputs.from',
    'private.sadadDashboard.inputs.to',
  );

function fixedChoice(label: string, options: string[][], translate = inject(TranslateService)) {
  const field = choiceField(label);
  field.setData(options.map(([value, key]) => ({ value, text: translate.instant(key) })));
  return field;
}

export class SadadHistoryFilterFormModel extends BillerFilterFormModel {
  readonly channel = fixedChoice('private.sadadDashboard.channels.channel', channels);
  readonly subscribeNumber = textField('private.sadadDashboard.inputs.subscribe_number');
  readonly datepicker = timePeriod();

  constructor() {
    super('private.sadadDashboard.inputs.group_name', 'private.sadadDashboard.inputs.biller_name', selectAll());
    this.init();
  }

  get shownFields() {
    return [this.groupName, this.billerName, this.channel, this.subscribeNumber, this.datepicker];
  }

  get request() {
    const group = criterion(this.groupName);
    return new SadadPaymentHistoryFilter({
      billerGroupId: group ? Number(group) : undefined,
      billerId: criterion(this.billerName),
      channel: criterion(this.channel),
      subscribeNumber: criterion(this.subscribeNumber),
      ...periodOf(this.datepicker),
    });
  }
}

/** A government biller and, once one is chosen, its services. */
abstract class SectorFilterFormModel extends FilterFormModel {
  protected readonly selectAll = selectAll();
  private billers: readonly MOIBiller[] = [];

  readonly biller: ReturnType<typeof choiceField>;
  readonly service: ReturnType<typeof choiceField>;
  readonly datepicker = timePeriod();

  protected constructor(
    billerLabel: string,
    serviceLabel: string,
    private readonly billerKey: 'id' | 'billerId',
  ) {
    super();
    this.biller = choiceField(billerLabel);
    this.service = choiceField(serviceLabel);
    this.biller.valueChange$.subscribe((chosen) => {
      const services = this.billers.find((biller) => biller[billerKey] === chosen)?.services ?? [];
      const options = services
        .map((entry) => Object(entry).service)
        .map((service) => ({ value: service?.serviceCode, text: service?.name }));
      this.service.clear();
      this.service.setData(withEveryOption(this.selectAll, options));
    });
  }

  protected get sectorFields() {
    return criterion(this.biller) ? [this.biller, this.service] : [this.biller];
  }

  offer({ billers = [] }: MOIApplicationConfig): void {
    this.billers = billers;
    this.biller.setData(
      withEveryOption(
        this.selectAll,
        billers.map((biller) => ({ value: biller[this.billerKey] ?? '', text: biller.shortName ?? '' })),
      ),
    );
  }
}

export class GovernmentHistoryFilterFormModel extends SectorFilterFormModel {
  readonly channel = fixedChoice('private.sadadDashboard.channels.channel', channels);
  readonly referenceNo = textField('private.sadadDashboard.inputs.reference_no');

  constructor() {
    super('private.sadadDashboard.inputs.group_name', 'private.sadadDashboard.inputs.service_code', 'billerId');
    this.init();
  }

  get shownFields() {
    return [...this.sectorFields, this.channel, this.referenceNo, this.datepicker];
  }

  get request() {
    return new SadadMOIPaymentHistoryFilter({
      biller: criterion(this.biller),
      serviceCode: criterion(this.service),
      channel: criterion(this.channel),
      sadadReferenceNumber: criterion(this.referenceNo),
      ...periodOf(this.datepicker),
    });
  }
}

export class RefundHistoryFilterFormModel extends SectorFilterFormModel {
  readonly bankName = choiceField('private.sadadDashboard.inputs.bank_name');
  readonly refundStatus = choiceField('private.sadadDashboard.inputs.status');
  readonly refundId = textField('private.sadadDashboard.inputs.refund_id');

  constructor() {
    super('private.sadadDashboard.inputs.biller_name', 'private.sadadDashboard.inputs.service', 'id');
    this.init();
  }

  get shownFields() {
    return [...this.sectorFields, this.bankName, this.refundStatus, this.refundId, this.datepicker];
  }

  get request() {
    return new MOIRefundFilter({
      biller: criterion(this.biller),
      service: criterion(this.service),
      ownerBankId: criterion(this.bankName),
      statusId: criterion(this.refundStatus),
      refundId: criterion(this.refundId),
      ...periodOf(this.datepicker),
    });
  }

  override offer(config: MOIApplicationConfig): void {
    super.offer(config);
    const { banks = [], filters = [] } = config;
    this.bankName.setData(
      withEveryOption(
        this.selectAll,
        banks.map(({ bankBICCode = '', name = '' }) => ({ value: bankBICCode, text: name })),
      ),
    );
    this.refundStatus.setData(
      withEveryOption(
        this.selectAll,
        filters.map((status) => ({ value: Object(status).key, text: Object(status).description })),
      ),
    );
  }
}

export class EsalHistoryFilterFormModel extends FilterFormModel {
  private firstPayerId?: string;

  readonly esalFilterType = fixedChoice('private.sadadDashboard.inputs.filter_by', searchTypes);
  readonly payerId = choiceField('private.sadadDashboard.inputs.payerId', [QuiValidators.required]);
  readonly invoiceNumber = textField('private.sadadDashboard.inputs.invoice_number', [
    QuiValidators.required,
    QuiValidators.maxLength(12),
  ]);
  readonly fromAmount = amountField('private.sadadDashboard.inputs.from_amount');
  readonly toAmount = amountField('private.sadadDashboard.inputs.to_amount');
  readonly datepicker = timePeriod();

  constructor() {
    super();
    this.init([amountsInOrder]);
    // A customer without a payer ID can still look an invoice up by its number.
    this.esalFilterType.valueChange$.subscribe((type) => {
      this.invoiceNumber.disabled = type !== 'INVOICE_NUMBER';
      this.payerId.disabled = type === 'INVOICE_NUMBER';
    });
    this.clear();
  }

  get shownFields() {
    return [
      this.esalFilterType,
      this.invoiceNumber.disabled ? this.payerId : this.invoiceNumber,
      this.fromAmount,
      this.toAmount,
      this.datepicker,
    ];
  }

  get request() {
    return invoiceSearch({
      payerId: criterion(this.payerId),
      invoiceNumber: this.invoiceNumber.disabled ? undefined : criterion(this.invoiceNumber),
      amountFrom: this.fromAmount.value,
      amountTo: this.toAmount.value,
      ...periodOf(this.datepicker),
    });
  }

  offer(payers: readonly SadadPayer[]): void {
    this.payerId.setData(payers.map(({ payerId = '', shortName = '' }) => ({ value: payerId, text: shortName })));
    this.firstPayerId = payers[0]?.payerId;
    this.payerId.value ??= this.firstPayerId;
  }

  /** Returns to the invoices of the first payer. */
  override clear(): void {
    super.clear();
    this.esalFilterType.value = 'PAYER_ID';
    this.payerId.value = this.firstPayerId;
  }
}
