/*
 * Collects a prepaid number and keeps the customer from saving one twice. Choosing an operator
 * loads the numbers saved with it, and these become values that the form refuses. While that list
 * loads the customer can't go on, so a duplicate isn't passed before the check is in place. The
 * entries live in the facade's draft, from which the review page reads them.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { EMPTY, tap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { MobileFieldComponent } from '#shared/forms/mobile-field.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { privateAddMobile } from '../../mobile-recharge.flow-names';
import { MobileFacade } from '../../mobiles/mobile.facade';
import { AddMobileFacade } from '../add-mobile.facade';
import { AddMobileFormModel } from '../add-mobile-form.model';

/** The number to save, and whose it is. */
@Component({
  selector: 'app-add-mobile',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LoadingComponent, MobileFieldComponent, PageComponent, QuiDropdownFieldModule, QuiTextFieldModule],
  template: `
    <app-page
      heading="private.addMobile.addMobileView.title"
      lead="private.addMobile.addMobileView.subtitle"
      nextText="private.addMobile.common.buttons.addMobile"
      [form]="form"
      [canGoOn]="!saved.isLoading()"
      (next)="navigateToReview()"
    >
      <qui-dropdown-field [model]="form.biller" />
      <app-mobile-field isFull [model]="form.mobileNumber" />
      <qui-text-field [model]="form.fullName" />
      <qui-text-field [model]="form.shortName" />
      @if (saved.failed()) {
        <app-loading failedText="private.sadadMobileDashboard.label.failed" [load]="saved" />
      }
    </app-page>
  `,
})
export class AddMobileComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly mobileFacade = inject(MobileFacade);

  /**
   * Declared before the load below, whose callback reads the operator from it and sets its rules.
   */
  protected readonly form = new AddMobileFormModel().keepIn(inject(AddMobileFacade).draft);
  /** Should the list fail to load, the bank still refuses a number that it knows. */
  protected readonly saved = pageLoad(() => {
    const operator = this.form.biller.value;
    // Drops the refusals of the previous operator at once, so that they don't linger while the new
    // list loads or if it fails.
    this.form.refuse([]);
    // Without an operator there is nothing to ask for, and EMPTY completes without a value. With
    // one, the list reaches the form through tap as soon as it arrives.
    return operator
      ? this.mobileFacade.getMobilityListByType(operator.id).pipe(tap((mobiles) => this.form.refuse(mobiles)))
      : EMPTY;
  });

  constructor() {
    // Each change of operator runs the load again with the value of that moment.
    // takeUntilDestroyed without an argument works only in an injection context, which is why this
    // stands in the constructor.
    this.form.biller.valueChange$.pipe(takeUntilDestroyed()).subscribe(() => this.saved.retry());
  }

  protected navigateToReview(): void {
    this.activeFlow.sendEvent({ name: privateAddMobile.steps.review });
  }
}
