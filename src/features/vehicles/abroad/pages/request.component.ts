/*
 * Collects the trip and the paying account, and keeps the price in step with the country and the
 * period. The form works on the draft's trip, the same object from which the payment and success
 * pages read the country. Going on stores the price in the draft and picks the next step.
 */
import { ChangeDetectionStrategy, Component, computed, effect, inject } from '@angular/core';
import { tap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiDatepickerRangeFieldModule } from '#kit/dates/date-field/datepicker-range-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { MobileFieldComponent } from '#shared/forms/mobile-field.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { writeBankDay } from '#shared/wording/bank-day';

import { payerLoad } from '../../parts/payer-load';
import { privateAutoLeaseDriveAbroad } from '../../vehicles.flow-names';
import { AutoLeaseDriveAbroadFacade } from '../drive-abroad.facade';
import { AbroadDriverComponent } from './abroad-driver.component';
import { AutoLeaseDriveAbroadRequestFormModel } from './request-form.model';

const FIRST_ACCOUNT = 0;

/** Where to and when, what that costs and which account pays. Customers without an account go on as well. */
@Component({
  selector: 'app-auto-lease-drive-abroad-request-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AbroadDriverComponent,
    DetailRowsComponent,
    LoadingComponent,
    MobileFieldComponent,
    PageComponent,
    PayingAccountComponent,
    QuiDatepickerRangeFieldModule,
    QuiDropdownFieldModule,
    QuiTextFieldModule,
  ],
  templateUrl: './request.component.html',
})
export class AutoLeaseDriveAbroadRequestViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(AutoLeaseDriveAbroadFacade);

  protected readonly draft = this.facade.draft;
  protected readonly form = new AutoLeaseDriveAbroadRequestFormModel().keepIn(this.draft.trip);
  protected readonly accounts = payerLoad(this.draft.payer, FIRST_ACCOUNT);
  /**
   * The choices reach the dropdown as a side effect of the load. As tap runs before the value is
   * passed on, they are set by the time the load has its result.
   */
  protected readonly countries = pageLoad(() =>
    this.facade.loadCountries().pipe(tap((countries) => this.form.country.setData(countries))),
  );
  /**
   * Lazy, because the effect in the constructor asks for the price itself, on its first run too.
   */
  protected readonly quote = pageLoad(() => this.facade.postFee(), { isLazy: true });

  /** What the price depends on. */
  private readonly priced = computed(() => {
    const { from, to } = this.form.dateDriveRange.value ?? {};
    return [this.form.country.value?.code, writeBankDay(from), writeBankDay(to)].join();
  });

  constructor() {
    effect(() => {
      // Read only to register the dependency; the string itself is not used.
      this.priced();
      this.quote.retry();
    });
  }

  protected onNext(): void {
    // Stored at this moment, so the total on the payment page is the one that stood here when the
    // customer went on.
    this.draft.quote = this.quote.value();
    // A GCC country takes the general Next event; any other country goes by name to the insurance
    // step, since a certificate is needed there.
    this.activeFlow.sendEvent({
      name: this.draft.isGccCountry ? FlowEvents.Next : privateAutoLeaseDriveAbroad.steps.insurance,
    });
  }
}
