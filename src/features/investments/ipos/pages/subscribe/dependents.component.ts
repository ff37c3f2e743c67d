/*
 * Asks for the number of shares per person and shows for how many people the customer subscribes.
 * The number is kept in the facade's draft, from which the total and the order are made. The
 * people come from the inquiry, which this page loads when the facade has no subscriber yet. The
 * button for adding a dependant opens an explanation and changes nothing in the order.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { EMPTY } from 'rxjs';

import type { IpoCompanyInfoResponse } from '#api/records/investments/ipos';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { InfoSheetComponent } from '#shared/containers/info-sheet.component';
import { readAmount } from '#shared/money/money';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { quantityText } from '../../../quantity';
import { IpoSubscribeFacade } from '../../ipo-subscribe.facade';
import { goOn } from '../go-on';

/**
 * The field name `subShares` is also the key in the facade's draft, so the two have to be renamed
 * together.
 */
class IpoSubscribeDependentsForm extends QuiFormModel {
  readonly subShares: QuiNumberFieldModel;

  constructor(ipo: IpoCompanyInfoResponse | undefined) {
    super();
    // The limits come from the offering. Without a readable minimum the lowest number is 1;
    // without a readable maximum no upper limit is passed. An offering without `multiShare` gets
    // no description.
    this.subShares = new QuiNumberFieldModel({
      label: translated('private.ipoSubscribe.dependents.common.sharesLabel'),
      description:
        ipo?.multiShare &&
        translated('private.ipoSubscribe.dependents.multiples', { value: quantityText(ipo.multiShare) }),
      placeholder: ipo?.minimumShareNumber,
      minNumber: readAmount(ipo?.minimumShareNumber) ?? 1,
      maxNumber: readAmount(ipo?.maximumShareNumber),
      validators: [QuiValidators.required],
    });
    // Comes last, after the field has been assigned, so that the form is set up with its field in
    // place.
    this.init();
  }
}

/** Who subscribes, and for how many shares each. */
@Component({
  selector: 'app-ipo-subscribe-dependents',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    InfoSheetComponent,
    PageComponent,
    QuiButtonModule,
    QuiNumberFieldModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      heading="private.ipoSubscribe.dependents.title"
      lead="private.ipoSubscribe.dependents.description"
      nextText="common.buttons.next"
      [load]="inquiry"
      [form]="form"
      (next)="next()"
    >
      <qui-number-field data-test="shares" [model]="form.subShares" />
      <app-detail-rows [rows]="rows()" />
      <qui-button
        type="compact"
        leftIcon="user-plus"
        [text]="'private.ipoSubscribe.dependents.add' | translate"
        (execute)="addDependentHub.open()"
      />
    </app-page>
    <app-info-sheet
      #addDependentHub
      heading="private.ipoSubscribe.dependents.add"
      [paragraphs]="[{ text: 'private.ipoSubscribe.dependents.addText' }]"
    />
  `,
})
export class IpoSubscribeDependentsComponent {
  private readonly facade = inject(IpoSubscribeFacade);

  protected readonly next = goOn();
  /**
   * Ties the form to the draft of the offering chosen now. `choose` replaces that object for
   * another offering, so a form made earlier would still hold the old one.
   */
  protected readonly form = new IpoSubscribeDependentsForm(this.facade.ipoDetails).keepIn(this.facade.draft);
  /**
   * `EMPTY` completes without a request, so coming back to this page keeps the answer already
   * there. `choose` clears it, and the next visit asks again.
   */
  protected readonly inquiry = pageLoad(() => (this.facade.subscriber ? EMPTY : this.facade.loadDataByIndex()));
  /**
   * Computed, because the subscriber is read from a signal: the values are undefined at first and
   * fill in when the inquiry is stored.
   */
  protected readonly rows = computed((): DetailRow[] => [
    { label: 'private.ipoSubscribe.dependents.ninLabel', value: this.facade.subscriber?.nin },
    { label: 'private.ipoSubscribe.dependents.noOfSubscriberLabel', value: this.facade.subscriber?.noOfSubscriber },
  ]);
}
