/*
 * Lets the customer search, walk through and choose the options that a field passed along as the
 * picker's owner. The search text narrows the options, which are then grouped and drawn as option
 * components. A key manager from the CDK walks those components and moves the mark without moving
 * the focus. A choice is written straight to the field's model, and then the picker closes.
 */
import { ActiveDescendantKeyManager } from '@angular/cdk/a11y';
import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  computed,
  ElementRef,
  inject,
  Injector,
  signal,
  viewChild,
  viewChildren,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiPickerHeaderComponent } from '#kit/overlays/picker/picker-header.component';
import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';
import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { includesText } from '../models/search-text';
import type { QuiDropdownData } from './dropdown.service';
import { QuiDropdownFieldOptionComponent } from './dropdown-option.component';
import { groupOptions } from './option-groups';

/** The open list of a drop-down field. The focus stays on the list or its search box; the keyboard moves a mark. */
@Component({
  selector: 'qui-dropdown-list',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiDropdownFieldOptionComponent, QuiIconComponent, QuiPickerHeaderComponent, TranslatePipe],
  host: { class: 'qui-component qui-dropdown-list', '[class.qui-dropdown-list--sheet]': 'data.isSheet' },
  templateUrl: './dropdown-list.component.html',
  styleUrl: './dropdown-list.component.scss',
})
export class QuiDropdownListComponent {
  private readonly injector = inject(Injector);
  protected readonly ref = inject<QuiPickerRef<QuiDropdownData>>(QuiPickerRef);
  protected readonly data = this.ref.owner;
  protected readonly model = this.data.fieldModel;

  protected readonly searchInput = signal('');
  protected readonly groups = computed(() => {
    const text = this.searchInput();
    // Filtering comes before grouping, so a group without a match disappears together with its
    // label.
    const items = this.data.options().filter((item) => includesText(this.model.resolveText(item), text));
    return groupOptions(items, (item) => this.model.resolveGroup(item));
  });
  protected readonly canBeEmptied = computed(() => this.model.nullable && !this.searchInput());

  private readonly list = viewChild.required<ElementRef<HTMLElement>>('list');
  private readonly options = viewChildren(QuiDropdownFieldOptionComponent);
  /**
   * Needs the injector because it watches a signal of options. Type-ahead compares the keys with
   * each option's `getLabel()`.
   */
  private readonly keys = new ActiveDescendantKeyManager(this.options, this.injector)
    .withWrap()
    .withTypeAhead()
    .withHomeAndEnd();
  protected readonly markedOption = signal<string | null>(null);

  constructor() {
    // Subscribes before the first option is marked below, or that first change would go unheard.
    this.keys.change.subscribe(() => this.markedOption.set(this.keys.activeItem?.id ?? null));
    afterNextRender(() => {
      const chosen = this.options().findIndex((option) => option.isActive());
      // Without a chosen option `findIndex` gives -1, and `Math.max(0, -1)` marks the first one.
      this.keys.setActiveItem(Math.max(0, chosen));
      // Marking has just scrolled the option into view; `preventScroll` keeps the focus from
      // moving the page again.
      this.list().nativeElement.focus({ preventScroll: true });
    });
  }

  /**
   * Uses the same comparison as the field's `watchSelectedItem`, so the check mark and the field's
   * text agree.
   */
  protected isChosen(item: unknown): boolean {
    return this.model.areEquals(this.model.resolveValue(item), this.model.value);
  }

  /**
   * The option components still belong to the previous text until the next render, so the mark
   * waits for it. An event handler has no injection context, hence the explicit injector.
   */
  protected search(text: string): void {
    this.searchInput.set(text);
    this.model.setSearchBy(text);
    // Enter takes the best match.
    afterNextRender(() => this.keys.setFirstItemActive(), { injector: this.injector });
  }

  protected choose(key: unknown): void {
    this.model.value = key;
    this.ref.close();
  }

  protected pressKey(event: KeyboardEvent): void {
    const { key, target } = event;
    // Space belongs to the text in the search box. On the list it chooses, except during
    // type-ahead: after "New" it goes on to the key manager, so that "New York" can be typed.
    const chooses = target instanceof HTMLInputElement ? ['Enter'] : ['Enter', this.keys.isTyping() ? '' : ' '];
    if (chooses.includes(key)) {
      event.preventDefault();
      if (this.keys.activeItem) this.choose(this.keys.activeItem.key());
    } else if (key === 'Tab' && !this.data.isSheet) {
      this.ref.close();
    } else if (!(target instanceof HTMLInputElement) || key.startsWith('Arrow')) {
      // In the search box all other keys belong to its text.
      this.keys.onKeydown(event);
    }
  }
}
