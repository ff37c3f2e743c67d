/*
 * Lets the customer enter a new driver, or complete the details that the renewal of a known one
 * needs; the draft's isAddDriver flag decides which. The form model is built from that flag and
 * the draft's driver entries, while the loads fetch the payer, the driver info and, for a new
 * driver, the nationalities that end up in the form. The signed-in customer's name may be offered
 * once as the driver's name. Going on sends only an event, and the active flow picks the next
 * step.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { map, type Observable, take, tap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { toChooseFrom } from '#core/http/response';
import { QuiDatepickerFieldModule } from '#kit/dates/date-field/datepicker-field.component';
import { QuiDatepickerRangeFieldModule } from '#kit/dates/date-field/datepicker-range-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { MobileFieldComponent } from '#shared/forms/mobile-field.component';
import { PageComponent } from '#shared/page/page.component';
import { type PageLoad, pageLoad } from '#shared/page/page-load';
import { CommonFacade } from '#shared/reference/common.facade';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { LoginFacade } from '#shared/session/login.facade';

import { payerLoad } from '../../parts/payer-load';
import { AutoLeaseDriverFacade } from '../driver.facade';
import { AddDriverFormModel } from './add-driver-form.model';

/** Asks for a new driver, or for what the renewal of a known one needs. */
@Component({
  selector: 'app-auto-lease-add-driver-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    MobileFieldComponent,
    PageComponent,
    PayingAccountComponent,
    QuiDatepickerFieldModule,
    QuiDatepickerRangeFieldModule,
    QuiDropdownFieldModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  templateUrl: './add-driver.component.html',
})
export class AutoLeaseAddDriverViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly commonFacade = inject(CommonFacade);
  private readonly facade = inject(AutoLeaseDriverFacade);
  /**
   * Intl.Collator takes undefined as the runtime's default locale but throws on null, hence the
   * conversion. It is read once, when the page is created.
   */
  private readonly language = inject(TranslateService).getCurrentLang() ?? undefined;

  protected readonly draft = this.facade.draft;
  protected readonly form = new AddDriverFormModel(this.draft.isAddDriver, this.draft.autoLeaseDriverInfo);
  /**
   * A renewal has two loads, a new driver three. The form is declared above because
   * loadNationalities writes into it.
   */
  protected readonly loads: PageLoad[] = [
    payerLoad(this.draft.payer),
    pageLoad(() => this.facade.getDriverInfo()),
    ...(this.draft.isAddDriver ? [pageLoad(() => this.loadNationalities())] : []),
  ];
  protected readonly knownDriver: DetailRow[] = [
    { label: 'private.autoLeaseDriver.common.drivers_name', value: this.draft.localAuthRenewalInfo?.driverName },
    { label: 'private.autoLeaseDriver.common.national_id', value: this.draft.localAuthRenewalInfo?.driverId },
  ];

  /**
   * Only the first user data that is not null counts. takeUntilDestroyed needs the injection
   * context of the constructor, and drops the subscription if the page closes first.
   */
  constructor() {
    inject(LoginFacade)
      .userDataResponse.valueNotNull$.pipe(take(1), takeUntilDestroyed())
      .subscribe(({ fullName = '' }) => this.offerName(fullName));
  }

  protected next(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }

  /**
   * The flag is set even when nothing was filled in, and it lives on the draft, not on the page.
   * So if the customer clears the offered name and returns with the same draft, the field stays
   * empty.
   */
  private offerName(fullName: string): void {
    const { driverName } = this.form;
    if (this.draft.isAddDriver && !this.draft.isNameOffered && !driverName.value) driverName.value = fullName;
    this.draft.isNameOffered = true;
  }

  private loadNationalities(): Observable<unknown> {
    const { compare } = new Intl.Collator(this.language);
    // Sorting works on a copy, since sort reorders in place and the list belongs to the facade. A
    // country without a description compares as empty text.
    return this.commonFacade.getMainCountriesTransfer().pipe(
      map((countries) =>
        [...countries].sort((first, second) => compare(first.description ?? '', second.description ?? '')),
      ),
      tap((countries) => this.form.driverNationality.setData(toChooseFrom(countries))),
    );
  }
}
