import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  contentChild,
  input,
  signal,
  type TemplateRef,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import type { QuiAutocompleteFieldModel } from '#kit/forms/models/select-field.models';
import { QuiAutocompleteSelectFieldModule } from '#kit/forms/select/autocomplete-field.component';
import {
  QuiAutocompleteSelectFieldSelectorModule,
  type QuiVirtualScrollConfig,
} from '#kit/forms/select/autocomplete-selector.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';

/** A field for one choice from a long list, which opens in a sheet and can be searched. */
@Component({
  selector: 'app-selector-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    NgTemplateOutlet,
    QuiAutocompleteSelectFieldModule,
    QuiAutocompleteSelectFieldSelectorModule,
    QuiIconsModule,
    QuiTextModule,
    TranslatePipe,
  ],
  host: { '[attr.title]': 'null' },
  templateUrl: './selector-hub.component.html',
})
export class SelectorHubComponent<TItem, TValue> {
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  readonly model = input.required<QuiAutocompleteFieldModel<TItem, TValue>>();
  readonly hubTitle = input('');
  /** Draws only the rows in view; for lists of hundreds. */
  readonly virtualScrollConfig = input<QuiVirtualScrollConfig>();
  /** Has no effect; screens hand it in. */
  readonly title = input<string>();

  /** Draws an option of the list in place of its text: `<ng-template #itemTemplate let-item>`. */
  protected readonly itemTemplate = contentChild<TemplateRef<unknown>>('itemTemplate');

  /** Whether the sheet shows its search box; the next opening keeps it. */
  protected readonly searchOpened = signal(false);

  protected toggleSearch(): void {
    this.searchOpened.update((isOpen) => !isOpen);
  }

  protected closeHub(): void {
    this.hub().closeHubWithAnimation();
  }
}

export const SelectorHubModule = [SelectorHubComponent] as const;
