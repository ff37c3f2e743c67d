/*
 * Lays out a search icon and a text field around a model handed in from outside.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** A search box. What is typed stays; nothing is searched. */
@Component({
  selector: 'app-search-bar',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiTextFieldModule, TranslatePipe],
  template: `
    <div class="qui-search">
      <qui-icon class="qui-search__icon" icon="search" />
      <qui-text-field class="qui-search__input" [model]="model()">
        <ng-template #afterInside>
          <qui-icon class="qui-form-field__icon" icon="clear" [label]="'playground.search-clear' | translate" />
        </ng-template>
      </qui-text-field>
    </div>
  `,
})
export class SearchBarComponent {
  /**
   * Owned by the caller, for example the search field of SearchFormModel on the transactions page.
   * The bar keeps no copy, so the model's lifetime is the caller's and not that of this component.
   */
  readonly model = input.required<QuiTextFieldModel>();
}
