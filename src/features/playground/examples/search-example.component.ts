/*
 * Shows the search bar bound to the search field of its own form model.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { SearchBarComponent } from '../parts/search-bar.component';
import { SearchFormModel } from '../parts/search-form.model';

@Component({
  selector: 'app-search-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [SearchBarComponent],
  template: `<app-search-bar [model]="myForm.search" />`,
})
export class SearchExampleComponent {
  /**
   * Created per component, so the search text starts afresh whenever the example is opened.
   */
  protected readonly myForm = new SearchFormModel();
}
