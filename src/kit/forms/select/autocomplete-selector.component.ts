import { ScrollingModule } from '@angular/cdk/scrolling';
import { NgTemplateOutlet } from '@angular/common';
import {
  AfterContentInit,
  afterRenderEffect,
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  computed,
  contentChild,
  input,
  output,
  signal,
  TemplateRef,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextComponent } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { QuiBaseField } from '../field/base-field';
import { includesText } from '../models/search-text';
import { QuiAutocompleteFieldModel, QuiSearchBy } from '../models/select-field.models';
import { QuiAutocompleteFilterPipe } from './autocomplete-filter.pipe';
import { groupOptions } from './option-groups';
import { watchOptions } from './watch-options';

/** Draws only the rows in view; all rows are equally high. */
export interface QuiVirtualScrollConfig {
  itemSizeInPx: number;
}

/** How much larger than usual the customer wants to read: 2 stands for 200 %. */
const getTextScale = () => parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1;

/** A row of the list: the label of a group or an option. */
type SelectorRow<TItem> = { label: string } | { item: TItem };

/** The list of an autocomplete field, with its search box; screens place it in a hub or a page of their own. */
@Component({
  selector: 'qui-autocomplete-select-field-selector',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiIconsModule, QuiTextComponent, ScrollingModule, TranslatePipe],
  host: { class: 'qui-component qui-autocomplete-select-field-selector' },
  templateUrl: './autocomplete-selector.component.html',
  styleUrl: './autocomplete-selector.component.scss',
})
export class QuiAutocompleteSelectFieldSelectorComponent<TItem, TValue>
  extends QuiBaseField<QuiAutocompleteFieldModel<TItem, TValue>>
  implements AfterContentInit
{
  /** The icon that empties the search box. */
  readonly icon = input('times');
  readonly showSearch = input(true, { transform: booleanAttribute });
  readonly virtualScrollConfig = input<QuiVirtualScrollConfig | null>();

  /** The tapped option; the model holds its value by then. */
  readonly selected = output<TItem>();
  readonly searched = output<string>();

  /** Draws an option: `<ng-template #quiAutocompleteItem let-item let-isSelected="isSelected">`. */
  protected readonly quiAutocompleteItem = contentChild('quiAutocompleteItem', { read: TemplateRef });
  /** An action above the list. */
  protected readonly quiAutocompleteActionItem = contentChild('quiAutocompleteActionItem', { read: TemplateRef });
  protected readonly quiNoMatchTemplate = contentChild('quiNoMatchTemplate', { read: TemplateRef });

  /** Rows grow with the phone's text size. */
  protected readonly rowHeight = computed(() => (this.virtualScrollConfig()?.itemSizeInPx ?? 0) * getTextScale());
  protected readonly searchText = signal('');
  private readonly filter = new QuiAutocompleteFilterPipe();
  private readonly items = watchOptions(this.model);
  private readonly groups = computed(() => groupOptions(this.items(), (item) => this.model().resolveGroup(item)));
  protected readonly rows = computed(() =>
    this.filter
      .transform(
        this.groups(),
        this.showSearch() ? this.searchText() : '',
        this.model().searchBy || this.searchByText,
        true,
      )
      .flatMap(({ label, items }): SelectorRow<TItem>[] => [
        ...(label ? [{ label }] : []),
        ...items.map((item) => ({ item })),
      ]),
  );

  constructor() {
    super();
    let wasShown = true;
    afterRenderEffect(() => {
      // Whoever opens the search box wants to type; one that comes with the list leaves the keyboard down.
      if (this.showSearch() && !wasShown) this.host.querySelector('input')?.focus();
      wasShown = this.showSearch();
    });
  }

  ngAfterContentInit(): void {
    if (!this.quiAutocompleteItem()) throw new Error('Content quiAutocompleteItem is mandatory');
  }

  protected searchTextChange(text: string): void {
    this.searchText.set(text);
    this.searched.emit(text);
  }

  protected itemClick(item: TItem): void {
    this.model().value = this.model().resolveValue(item);
    this.selected.emit(item);
  }

  protected isSelected(item: TItem): boolean {
    return this.model().areEquals(this.model().value, this.model().resolveValue(item));
  }

  /** The arrow keys go from option to option. */
  protected moveFocus(event: Event, direction: 1 | -1): void {
    event.preventDefault();
    const options = [...this.host.querySelectorAll<HTMLElement>('[role=option]')];
    options[options.indexOf(event.target as HTMLElement) + direction]?.focus();
  }

  /** What a search looks through when the model names nothing. */
  private readonly searchByText: QuiSearchBy<TItem> = (items, text) =>
    items.filter((item) => includesText(this.model().resolveText(item), text));
}

/** What a screen imports to place the list of an autocomplete field. */
export const QuiAutocompleteSelectFieldSelectorModule = [QuiAutocompleteSelectFieldSelectorComponent] as const;
