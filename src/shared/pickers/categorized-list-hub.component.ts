import { ChangeDetectionStrategy, Component, effect, input, untracked } from '@angular/core';

import { QuiAutocompleteFieldModel } from '#kit/forms/models/select-field.models';

import { SelectorHubModule } from './selector-hub.component';

/** A heading with its options. An entry without `purposes` is itself an option. */
export interface Category<Option> {
  readonly description?: string;
  readonly purposes?: readonly Option[];
}

/** A field for one choice from a list with headings, which opens in a sheet. */
@Component({
  selector: 'app-categorized-list-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [SelectorHubModule],
  template: '<app-selector-hub [hubTitle]="hubTitle()" [model]="model()" />',
  styles: ':host { display: block; }',
})
export class CategorizedListHubComponent<Option extends { description?: string }, Value> {
  readonly hubTitle = input('');
  readonly data = input.required<readonly Category<Option>[]>();
  readonly model = input.required<QuiAutocompleteFieldModel<Option, Value>>();

  constructor() {
    effect(() => {
      const [model, categories] = [this.model(), this.data()];
      const headings = new Map(
        categories.flatMap((category): [Option, string][] =>
          category.purposes?.length
            ? category.purposes.map((option) => [option, category.description ?? ''])
            : [[category as Option, '']],
        ),
      );
      untracked(() => {
        model.setGroupGetter((option) => headings.get(option) ?? '');
        // Below a heading, an option without one would seem to belong to it.
        model.setData([...headings.keys()].sort((one, other) => +!!headings.get(one) - +!!headings.get(other)));
      });
    });
  }
}
