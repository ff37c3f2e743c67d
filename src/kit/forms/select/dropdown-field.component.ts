/*
 * Shows the text of the chosen option in a button and opens the list from which another can be
 * picked. A click bubbles up to the host and so to `open()`, while the arrow keys get there
 * through `openByKey()`. The service receives the model and the live options and returns a picker
 * reference; the open state and the ARIA attributes follow from that reference. The list hands
 * back no result: it writes to the shared model, from which the shown text is computed anew.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  contentChild,
  inject,
  signal,
  TemplateRef,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';

import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';
import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiFieldControlDirective } from '../field/field-control.directive';
import { QuiFormFieldInputBase } from '../field/form-field-input-base';
import { QuiFormFieldInputWrapperComponent } from '../field/input-wrapper/input-wrapper.component';
import { QuiDropdownFieldModel } from '../models/select-field.models';
import { QuiDropdownService } from './dropdown.service';
import { watchOptions, watchSelectedItem } from './watch-options';

/** One choice from a list that opens with a tap anywhere on the field. */
@Component({
  selector: 'qui-dropdown-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiFieldControlDirective, QuiFormFieldInputWrapperComponent, QuiIconComponent],
  host: { class: 'qui-form-field--dropdown', '(click)': 'open()' },
  template: `
    <qui-form-field-input-wrapper [field]="this">
      <ng-template #input>
        <button
          type="button"
          class="qui-form-field__data"
          role="combobox"
          aria-haspopup="listbox"
          [quiFieldControl]="this"
          [disabled]="isDisabled()"
          [attr.aria-expanded]="isOpen()"
          [attr.aria-controls]="isOpen() ? listId() : null"
          (keydown.arrowDown)="openByKey($event)"
          (keydown.arrowUp)="openByKey($event)"
          (blur)="spanElementFocusout()"
        >
          {{ shownText() }}
        </button>
      </ng-template>
    </qui-form-field-input-wrapper>
    <ng-template #chevron><qui-icon icon="chevronDown" /></ng-template>
  `,
  styles: `
    .qui-form-field--dropdown:not(.isDisabled) .qui-form-field__main {
      cursor: pointer;

      .qui-form-field__data {
        cursor: pointer;
      }
    }
  `,
})
export class QuiDropdownFieldComponent<TItem, TValue> extends QuiFormFieldInputBase<
  QuiDropdownFieldModel<TItem, TValue>
> {
  private readonly quiDropdownService = inject(QuiDropdownService);
  private readonly chevron = viewChild.required('chevron', { read: TemplateRef });
  /** Draws an option of the list: `<ng-template #itemTemplate let-item>`. */
  private readonly itemTemplate = contentChild('itemTemplate', { read: TemplateRef, descendants: false });

  /**
   * Keeps the last reference even after its list has closed, so `isOpen` has to ask the reference
   * itself.
   */
  private readonly list = signal<QuiPickerRef | undefined>(undefined);
  protected readonly isOpen = computed(() => !!this.list()?.isOpen());
  protected readonly listId = computed(() => `${this.model().id}-list`);

  /**
   * Calls `effect()`, which needs an injection context, so this has to stay a field initializer.
   * It must also come before `selectedItem`, which takes it as an argument.
   */
  private readonly options = watchOptions(this.model);
  private readonly selectedItem = watchSelectedItem(this.model, this.options);
  protected readonly shownText = computed(() => {
    const model = this.model();
    const item = this.selectedItem();
    // Compares with `undefined`, so that an option such as 0 still shows its text.
    if (item !== undefined) return model.resolveText(item);
    // In an empty box the label stands alone until it makes room.
    return !this.isFloating() || this.isFloatingAnimated() ? model.emptyText : '';
  });

  /** A field without options stays closed: some screens offer a choice of their own when it is tapped. */
  open(): void {
    // A tap beside the disabled button still reaches the host, so a disabled field has to be
    // turned away here.
    if (this.isOpen() || this.isDisabled() || !this.options().length) return;
    const fieldModel = this.model() as unknown as QuiDropdownFieldModel;
    // `options` goes over as a signal, so an open list follows later changes. The id and the
    // template are read once, at opening.
    const data = { fieldModel, options: this.options, listId: this.listId(), itemTemplate: this.itemTemplate() };
    const box = this.host.querySelector('.qui-form-field__main') ?? this.host;
    this.list.set(this.quiDropdownService.show(data, box));
  }

  protected openByKey(event: Event): void {
    event.preventDefault();
    this.open();
  }

  /** A customer who leaves the field, and not only for its list, hears of its errors. */
  protected spanElementFocusout(): void {
    // Opening moves the focus into the list and thereby blurs the button, which must not count as
    // leaving the field.
    if (!this.isOpen()) this.model().showErrorsInView();
  }

  protected override getDefaultAfterInside(): TemplateRef<unknown> | undefined {
    return this.isDisabled() ? undefined : this.chevron();
  }
}

/** What a screen imports to place drop-down fields. */
export const QuiDropdownFieldModule = [QuiDropdownFieldComponent] as const;
