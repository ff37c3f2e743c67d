import { NgTemplateOutlet } from '@angular/common';
import {
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  input,
  output,
  signal,
  type TemplateRef,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { type Observable, of, switchMap } from 'rxjs';

import type { PricingDetailsLmp } from '#api/records/personal-finance/applications';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { QuiSliderModule } from '#kit/forms/slider/slider.component';
import { AmountComponent } from '#shared/money/amount.component';
import { covers } from '#shared/money/money';
import { pageAction } from '#shared/page/page-action';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { injectApplication } from '../application/inject-application';
import { PfCalculatorFormModel } from './calculator-form.model';
import { percentValue } from './figure-rows';

/** Has an amount and a repayment period priced. It goes on only with a pricing for exactly what it shows. */
@Component({
  selector: 'app-pf-calculator-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    NgTemplateOutlet,
    AmountComponent,
    DetailRowsComponent,
    QuiButtonModule,
    QuiNumberFieldModule,
    QuiSliderModule,
    TranslatePipe,
  ],
  templateUrl: './calculator.component.html',
  styleUrl: './stack.scss',
})
export class PfCalculatorComponent {
  private readonly facade = injectApplication();
  private readonly wording = inject(Wording);

  /** The page around it places the `buttons` at its own foot. */
  readonly lendsButtons = input(false, { transform: booleanAttribute });
  readonly buttons = viewChild<TemplateRef<unknown>>('actions');

  /** Every pricing, also one by which the bank would lend nothing. */
  readonly calculateEvent = output<PricingDetailsLmp>();
  readonly nextEvent = output();

  protected readonly words = this.facade.words;
  protected readonly form = new PfCalculatorFormModel(this.facade.application.calculatorData, this.facade.isTopUp);
  private readonly shown = computed(() => JSON.stringify(this.form.getValues()));
  private readonly priced = signal<{ pricing: PricingDetailsLmp; shown: string } | undefined>(undefined);
  protected readonly result = computed(() =>
    this.priced()?.shown === this.shown() ? this.priced()?.pricing : undefined,
  );

  protected readonly rows = computed((): DetailRow[] => {
    const pricing = this.result();
    if (!pricing) return [];
    const { eligibleAmount, settlementAmount, remainingInstallments, aprAmount, profitRate, adminFee } = pricing;
    const isTooMuch = !covers(eligibleAmount, this.form.amount.value);
    return [
      { label: this.words.eligibleAmount, value: isTooMuch ? eligibleAmount : undefined },
      { label: this.words.settlementAmount, value: settlementAmount }, // the instalment repays this too
      {
        label: 'private.personalFinance.generic_calculator.labels.priced_installment',
        value: remainingInstallments,
        id: 'installment',
      },
      { label: this.words.calculatorApr, value: aprAmount },
      { label: this.words.calculatorRate, ...percentValue(profitRate, this.words) },
      { label: this.words.calculatorAdminFee, value: adminFee },
    ];
  });

  private readonly pricing = pageAction(() => this.price(), {
    next: (pricing) => this.calculateEvent.emit(pricing),
  });

  constructor() {
    inject(DestroyRef).onDestroy(() => this.form.dispose());
  }

  protected months(count = 0): string {
    return this.wording.counted(this.words.months, count, { months: count });
  }

  /** A new finance is priced also below its minimum, but goes no further. */
  protected calculate(): void {
    this.form.showErrorsInView();
    if (this.facade.isTopUp ? this.form.getValid() : this.form.amount.value) this.pricing.run();
  }

  private price(mayCorrect = this.facade.isTopUp): Observable<PricingDetailsLmp> {
    const { amount, request } = this.form;
    const shown = this.shown();
    this.priced.set(undefined);
    Object.assign(this.facade.application.terms, { amount: undefined, tenor: undefined }); // they start from here
    return this.facade.doPostLoansCalculate(request).pipe(
      switchMap((pricing) => {
        const minimum = this.facade.isTopUp ? pricing.minimumAmount : undefined;
        if (minimum?.value) {
          this.facade.application.calculatorData.minimumAmount = minimum;
          amount.minNumber = minimum.value;
          if (!covers(request.amount, minimum)) {
            amount.value = minimum.value;
            return mayCorrect ? this.price(false) : of(pricing);
          }
        }
        if (pricing.eligible) this.priced.set({ pricing, shown });
        return of(pricing);
      }),
    );
  }
}
