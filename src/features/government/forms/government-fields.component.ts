/*
 * Renders the model that a service's form passes in, and leaves values and validity to that model.
 * When focus leaves a field, the event bubbles up to the host, which asks the model to show the
 * errors of entries.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiDatepickerFieldModule } from '#kit/dates/date-field/datepicker-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';

import { GovernmentFormModel } from './government-form.model';

/** Draws the form of a government service. */
@Component({
  selector: 'app-government-fields',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiDatepickerFieldModule, QuiDropdownFieldModule, QuiTextFieldModule, TranslatePipe],
  host: { '(focusout)': 'form().showErrorsOfEntries()' },
  templateUrl: './government-fields.component.html',
  styles: `
    :host,
    div {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-4);
    }

    p {
      color: var(--ink-600);
    }
  `,
})
export class GovernmentFieldsComponent {
  /**
   * Required, so reading it before the parent has bound it throws. The focusout handler reads it
   * at each event and so reaches the current model.
   */
  readonly form = input.required<GovernmentFormModel>();
}
