/*
 * Builds the filter forms of the four histories and turns each into the request for its search. In
 * each form, shownFields gives the fields that apply at the moment and request collects their
 * values; options that arrive later come in through offer. The government and refund forms share a
 * pair of fields in which the chosen biller decides the services, while the invoice form switches
 * between payer and invoice number. The forms call inject while they are being built, so they must
 * be created in an injection context.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { SadadPayer } from '#api/records/esal/payers';
import { SadadMOIPaymentHistoryFilter } from '#api/records/government/payment-history';
import { MOIApplicationConfig, MOIBiller } from '#api/records/government/payments';
import { MOIRefundFilter } from '#api/records/government/refunds';
import { SadadPaymentHistoryFilter } from '#api/records/sadad/payment-history';
import { invoiceSearch } from '#features/esal/esal.types';
import { QuiDate } from '#kit/dates/values/date';
import { QuiDateService } from '#kit/dates/values/date.service';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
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
import { InvoiceNumberFieldModel } from '#shared/payments/invoice-number-field.model';

import { BillerFilterFormModel, withEveryOption } from '../billers/biller-filter';

/**
 * Each pair holds the value of an option and the translation key of its text, in the order in
 * which they are offered. The values are not positions: '3' comes before '2'.
 */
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

const SELECT = 'private.sadadDashboard.inputs.select';
const RIYAL = 'private.sadadDashboard.inputs.SAR';

/**
 * A function and not a constant, because inject throws outside an injection context, and there is
 * none while the module loads.
 */
const selectAll = (): string => inject(TranslateService).instant('private.sadadDashboard.inputs.select_all');
const timePeriod = (maxDate?: QuiDate) =>
  periodField(
    'private.sadadDashboard.inputs.time_period',
    'private.sadadDashboard.inputs.from',
    'private.sadadDashboard.inputs.to',
    maxDate,
  );
/**
 * The limit is taken once, when the form is made, and does not move while the form stays open.
 */
const pastPeriod = () => timePeriod(inject(QuiDateService).createGregorianDate());

/**
 * For lists known in advance. The label also fills the place where other choice fields pass
 * SELECT. The default for translate is evaluated on each call, so the caller has to be in an
 * injection context; the texts keep the language of that moment.
 */
function fixedChoice(label: string, options: string[][], translate = inject(TranslateService)) {
  const field = choiceField(label, label);
  field.setData(options.map(([value, key]) => ({ value, text: translate.instant(key) })));
  return field;
}

export class SadadHistoryFilterFormModel extends BillerFilterFormModel {
  readonly channel = fixedChoice('private.sadadDashboard.channels.channel', channels);
  readonly subscribeNumber = textField('private.sadadDashboard.inputs.subscribe_number', [QuiValidators.onlyNumbers]);
  readonly datepicker = pastPeriod();

  constructor() {
    super('private.sadadDashboard.inputs.group_name', 'private.sadadDashboard.inputs.biller_name', SELECT, selectAll());
    this.init();
  }

  get shownFields() {
    return [this.groupName, this.billerName, this.channel, this.subscribeNumber, this.datepicker];
  }

  get request() {
    // This request takes the group as a number, so '12' becomes 12. Without the check, a missing
    // group would become NaN instead of undefined.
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

/** The fields for a government biller and, once one is chosen, its services. */
class SectorFields {
  /**
   * Fetched while the form is being built, because offer and the subscription below run later,
   * when inject may no longer be called.
   */
  private readonly selectAll = selectAll();
  /**
   * Kept from offer, so that the services can be looked up when a biller is chosen later.
   */
  private billers: readonly MOIBiller[] = [];

  readonly biller: ReturnType<typeof choiceField>;
  readonly service: ReturnType<typeof choiceField>;

  /**
   * The billerKey names the property that identifies a biller: 'billerId' for government payments
   * and 'id' for refunds. The options and the lookup must use the same one, or the chosen value
   * would not lead back to its biller.
   */
  constructor(
    billerLabel: string,
    serviceLabel: string,
    private readonly billerKey: 'id' | 'billerId',
  ) {
    this.biller = choiceField(billerLabel, SELECT);
    this.service = choiceField(serviceLabel, SELECT);
    this.biller.valueChange$.subscribe((chosen) => {
      // A value that matches no biller gives an empty list of services instead of an error.
      const services = this.billers.find((biller) => biller[billerKey] === chosen)?.services ?? [];
      // Object() turns a missing entry into an empty object, so reading its service does not
      // throw. A service with the code '7' and no name is offered as '7' with the text '7'.
      const options = services
        .map((entry) => Object(entry).service)
        .map((service) => ({ value: service?.serviceCode, text: service?.name || service?.serviceCode }));
      // A service chosen earlier belongs to the previous biller, so it is cleared before the new
      // options come in.
      this.service.clear();
      this.service.setData(withEveryOption(this.selectAll, options));
    });
  }

  /**
   * Worked out on each read, so the service field joins the form only while a biller is chosen.
   */
  get shown() {
    return criterion(this.biller) ? [this.biller, this.service] : [this.biller];
  }

  /**
   * Stores the billers before filling the field, so that a change of the field already finds their
   * services. The text falls back from the short name to the full name and then to the ID.
   */
  offer({ billers = [] }: MOIApplicationConfig): void {
    this.billers = billers;
    this.biller.setData(
      withEveryOption(
        this.selectAll,
        billers.map(({ [this.billerKey]: id = '', fullName, shortName }) => ({
          value: id,
          text: shortName || fullName || id,
        })),
      ),
    );
  }
}

export class GovernmentHistoryFilterFormModel extends FilterFormModel {
  /**
   * Must stay above the fields that are taken from it, since initialisers run from top to bottom.
   */
  private readonly sector = new SectorFields(
    'private.sadadDashboard.inputs.group_name',
    'private.sadadDashboard.inputs.service_code',
    'billerId',
  );

  /**
   * In this form groupName holds the biller and billerName the service, and request sends them
   * accordingly.
   */
  readonly groupName = this.sector.biller;
  readonly billerName = this.sector.service;
  readonly channel = fixedChoice('private.sadadDashboard.channels.channel', channels);
  readonly referenceNo = textField('private.sadadDashboard.inputs.reference_no');
  readonly datepicker = pastPeriod();

  constructor() {
    super();
    this.init();
  }

  get shownFields() {
    return [...this.sector.shown, this.channel, this.referenceNo, this.datepicker];
  }

  get request() {
    return new SadadMOIPaymentHistoryFilter({
      biller: criterion(this.groupName),
      serviceCode: criterion(this.billerName),
      channel: criterion(this.channel),
      sadadReferenceNumber: criterion(this.referenceNo),
      ...periodOf(this.datepicker),
    });
  }

  offer(config: MOIApplicationConfig): void {
    this.sector.offer(config);
  }
}

export class RefundHistoryFilterFormModel extends FilterFormModel {
  private readonly selectAll = selectAll();
  private readonly sector = new SectorFields(
    'private.sadadDashboard.inputs.biller_name',
    'private.sadadDashboard.inputs.service',
    'id',
  );

  readonly billerName = this.sector.biller;
  readonly serviceCode = this.sector.service;
  readonly bankName = choiceField('private.sadadDashboard.inputs.bank_name', SELECT);
  readonly refundStatus = choiceField('private.sadadDashboard.inputs.status', SELECT);
  readonly refundId = textField('private.sadadDashboard.inputs.refund_id');
  readonly datepicker = pastPeriod();

  constructor() {
    super();
    this.init();
  }

  get shownFields() {
    return [...this.sector.shown, this.bankName, this.refundStatus, this.refundId, this.datepicker];
  }

  get request() {
    return new MOIRefundFilter({
      biller: criterion(this.billerName),
      service: criterion(this.serviceCode),
      ownerBankId: criterion(this.bankName),
      statusId: criterion(this.refundStatus),
      refundId: criterion(this.refundId),
      ...periodOf(this.datepicker),
    });
  }

  /**
   * Takes banks and refund statuses from the same configuration as the billers; a list that is
   * absent counts as empty.
   */
  offer(config: MOIApplicationConfig): void {
    this.sector.offer(config);
    const { banks = [], filters = [] } = config;
    this.bankName.setData(
      withEveryOption(
        this.selectAll,
        banks.map(({ bankBICCode = '', name }) => ({ value: bankBICCode, text: name || bankBICCode })),
      ),
    );
    // The refund statuses come from filters. Object() lets a null entry be destructured without
    // throwing, and a status without a description shows its key.
    this.refundStatus.setData(
      withEveryOption(
        this.selectAll,
        filters.map(Object).map(({ description, key }) => ({ value: key, text: description || key })),
      ),
    );
  }
}

export class EsalHistoryFilterFormModel extends FilterFormModel {
  /**
   * Unknown until offer has run, so the clear() in the constructor leaves the payer without a
   * value.
   */
  private firstPayerId?: string;
  /** A customer without a payer ID can still look an invoice up by its number. */
  private hasNoPayer = false;

  readonly esalFilterType = fixedChoice('private.sadadDashboard.inputs.filter_by', searchTypes);
  readonly payerId = choiceField('private.sadadDashboard.inputs.payerId', SELECT, [QuiValidators.required]);
  readonly invoiceNumber = new InvoiceNumberFieldModel({
    label: translated('private.sadadDashboard.inputs.invoice_number'),
    validators: [QuiValidators.required, QuiValidators.maxLength(12)],
  });
  readonly fromAmount = amountField('private.sadadDashboard.inputs.from_amount', RIYAL);
  readonly toAmount = amountField('private.sadadDashboard.inputs.to_amount', RIYAL);
  /**
   * Has no latest day, unlike the other histories, because an invoice can fall due in the future.
   */
  readonly datepicker = timePeriod();

  constructor() {
    super();
    // The order of the two amounts concerns both fields, so it is checked for the form as a whole.
    this.init([amountsInOrder]);
    // Subscribed before clear() sets the search type, so that this first value can already switch
    // the fields.
    this.esalFilterType.valueChange$.subscribe(() => this.followType());
    this.clear();
  }

  /**
   * Leaves out disabled fields, so followType decides through its flags what the customer sees.
   */
  get shownFields() {
    const { datepicker, esalFilterType, fromAmount, invoiceNumber, payerId, toAmount } = this;
    return [esalFilterType, payerId, invoiceNumber, fromAmount, toAmount, datepicker].filter(
      ({ disabled }) => !disabled,
    );
  }

  get request() {
    // A disabled invoice number may still hold what was typed before the type changed, so it is
    // left out. The payer is passed in either type of search.
    return invoiceSearch({
      payerId: criterion(this.payerId),
      invoiceNumber: this.invoiceNumber.disabled ? undefined : criterion(this.invoiceNumber),
      amountFrom: this.fromAmount.value,
      amountTo: this.toAmount.value,
      ...periodOf(this.datepicker),
    });
  }

  offer(payers: readonly SadadPayer[]): void {
    this.payerId.setData(payers.map(({ payerId = '', shortName }) => ({ value: payerId, text: shortName || payerId })));
    this.firstPayerId = payers[0]?.payerId;
    this.hasNoPayer = !payers.length;
    // Fills only an empty field, so a payer already chosen survives a new offer.
    this.payerId.value ??= this.firstPayerId;
    if (this.hasNoPayer) this.esalFilterType.value = 'INVOICE_NUMBER';
    // Called directly because hasNoPayer may have changed while the search type stayed the same,
    // in which case no change of type would trigger it.
    this.followType();
  }

  /** Returns to the invoices of the first payer. */
  override clear(): void {
    // Comes first, because emptying the fields afterwards would wipe the defaults set below.
    super.clear();
    this.esalFilterType.value = this.hasNoPayer ? 'INVOICE_NUMBER' : 'PAYER_ID';
    this.payerId.value = this.firstPayerId;
  }

  /**
   * Searching by payer disables the number. Searching by number enables it and keeps the payer as
   * well, unless the customer has none; then the number is the only one of the two left.
   */
  private followType(): void {
    const isByNumber = this.esalFilterType.value === 'INVOICE_NUMBER';
    this.invoiceNumber.disabled = !isByNumber;
    this.payerId.disabled = isByNumber && this.hasNoPayer;
  }
}
