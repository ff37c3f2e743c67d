/*
 * Lists details on a page and can ask for consent to them. `actionText` decides which: with it,
 * the terms box appears and the page's action has a text; without it, there are just the rows and
 * any projected content. The work itself is the caller's, who hears a bare `confirm` event without
 * data.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { PageComponent } from '#shared/page/page.component';
import type { PageLoad } from '#shared/page/page-load';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

/** Shows what the bank will pass on and, given `actionText`, asks to accept the terms and confirm. */
@Component({
  selector: 'app-e-service-consent',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, DetailRowsComponent, LabelPipe, PageComponent],
  template: `
    <app-page
      [heading]="heading()"
      [lead]="lead()"
      [load]="load()"
      [form]="form"
      [nextId]="actionId()"
      [nextText]="actionText()"
      (next)="confirm.emit()"
    >
      <app-detail-rows [rows]="rows()" />
      <ng-content />
      @if (actionText()) {
        <app-accept-terms
          aboveAction
          data-test="terms-box"
          [model]="form.termsAndConditions"
          [text]="termsText() | label"
          [linkText]="termsLink() | label"
        />
      }
    </app-page>
  `,
  styles: ':host { display: block; block-size: 100%; }',
})
export class ConsentPageComponent {
  readonly heading = input<string>();
  readonly lead = input<string>();
  readonly load = input.required<PageLoad>();
  readonly rows = input.required<readonly DetailRow[]>();
  readonly termsText = input<string>();
  readonly termsLink = input<string>();
  /**
   * An empty text counts as none, since the template tests whether it is truthy.
   */
  readonly actionText = input<string>();
  readonly actionId = input('confirm');
  readonly confirm = output();

  /**
   * The page gets this form and the terms box gets its `termsAndConditions` model, so both work on
   * the same acceptance. Each instance of the component starts with a new one.
   */
  protected readonly form = new TermsAcceptanceFormModel();
}
