import type { LoanCalculatorInputLmp } from '#api/records/personal-finance/offers';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiSliderFieldModel } from '#kit/forms/models/slider-field.model';
import { translated } from '#kit/forms/models/translated';
import { roundMoney } from '#shared/money/money';

import { requestAmount } from '../application/application-values';
import { newFinanceWords, topUpWords } from '../application/words';
import { LONGEST_TENOR, MINIMUM_AMOUNT } from '../personal-finance.types';

const SHORTEST = 3;

/** Amount, repayment period and instalment; a move of one slider moves the other. */
export class PfCalculatorFormModel extends QuiFormModel {
  readonly amount: QuiNumberFieldModel;
  readonly tenor = new QuiSliderFieldModel({ min: SHORTEST, max: LONGEST_TENOR, step: 3 });
  readonly installmentAmount = new QuiSliderFieldModel();

  /** In a top-up the instalment is not rounded, and follows the period that its own move has led to. */
  constructor(
    { amount, tenor, minimumAmount }: LoanCalculatorInputLmp,
    private readonly isTopUp: boolean,
  ) {
    super();
    const words = isTopUp ? topUpWords : newFinanceWords;
    const minNumber = minimumAmount?.value;
    this.amount = new QuiNumberFieldModel({
      decimals: 2,
      minNumber,
      label: translated(words.calculatorAmount),
      placeholder: translated(words.amountPlaceholder),
      currency: translated(words.currency),
      validators: [QuiValidators.required, QuiValidators.greaterThan(0)],
      defaultValue: amount?.value ?? minNumber ?? MINIMUM_AMOUNT,
    });
    this.tenor.value = tenor ?? LONGEST_TENOR;
    this.init();
    this.followAmount();
    this.amount.valueChange$.subscribe(() => this.followAmount());
    this.tenor.valueChange$.subscribe(() => this.followTenor());
    this.installmentAmount.valueChange$.subscribe((installment) => this.followInstallment(installment));
  }

  /** What is priced. */
  get request() {
    return {
      amount: requestAmount(this.amount.value ?? 0),
      installmentAmount: requestAmount(this.installmentAmount.value),
      tenor: this.tenor.value,
    };
  }

  private installmentOver(months: number): number {
    const share = (this.amount.value ?? 0) / months;
    return this.isTopUp ? share : roundMoney(share);
  }

  private followAmount(): void {
    this.installmentAmount.min = this.installmentOver(LONGEST_TENOR);
    this.installmentAmount.max = this.installmentOver(SHORTEST);
    this.followTenor();
  }

  private followTenor(): void {
    this.installmentAmount.setValueNoEmit(this.installmentOver(this.tenor.value));
  }

  private followInstallment(installment: number): void {
    const months = Math.min(LONGEST_TENOR, Math.round((this.amount.value ?? 0) / installment) || SHORTEST);
    if (months === this.tenor.value) return;
    this.tenor.setValueNoEmit(Math.max(SHORTEST, months));
    if (this.isTopUp) this.followTenor();
  }
}
