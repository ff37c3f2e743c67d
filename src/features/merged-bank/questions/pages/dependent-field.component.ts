import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { type PageLoad } from '#shared/page/page-load';
import { type KeyDescription } from '#shared/reference/reference-lists';

/** A choice whose list depends on another answer. When that list fails, it can be tried again in place. */
@Component({
  selector: 'app-dependent-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LoadingComponent, QuiDropdownFieldModule],
  template: `
    @if (list().failed()) {
      <app-loading [load]="list()" />
    } @else {
      <qui-dropdown-field [model]="model()" />
    }
  `,
})
export class DependentFieldComponent {
  readonly model = input.required<QuiDropdownFieldModel<KeyDescription, string>>();
  readonly list = input.required<PageLoad>();
}
