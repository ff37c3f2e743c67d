import { NgTemplateOutlet } from '@angular/common';
import {
  AfterContentInit,
  ChangeDetectionStrategy,
  Component,
  contentChild,
  output,
  TemplateRef,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';

import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiFieldControlDirective } from '../field/field-control.directive';
import { QuiFormFieldInputBase } from '../field/form-field-input-base';
import { QuiFormFieldInputWrapperComponent } from '../field/input-wrapper/input-wrapper.component';
import { QuiAutocompleteFieldModel } from '../models/select-field.models';
import { watchOptions, watchSelectedItem } from './watch-options';

/**
 * Shows the option chosen from a long list and reports taps; the screen then opens the list, which is
 * `qui-autocomplete-select-field-selector` with the same model. The field is never "expanded" for a screen reader:
 * while the list is open nothing below it is read out.
 */
@Component({
  selector: 'qui-autocomplete-select-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiFieldControlDirective, QuiFormFieldInputWrapperComponent, QuiIconComponent],
  host: { class: 'qui-form-field--autocomplete-select', '(click)': 'press()' },
  template: `
    <qui-form-field-input-wrapper [field]="this">
      <ng-template #input>
        <!-- eslint-disable @angular-eslint/template/role-has-required-aria -- the list does not exist while the field is collapsed -->
        <button
          type="button"
          class="qui-form-field__data"
          role="combobox"
          aria-haspopup="dialog"
          aria-expanded="false"
          [quiFieldControl]="this"
          [disabled]="isDisabled()"
          (focus)="isChoosing = false"
          (blur)="spanElementFocusout()"
        >
          @if (selectedItem(); as item) {
            <ng-container
              [ngTemplateOutlet]="quiAutocompleteSelectedItem() ?? null"
              [ngTemplateOutletContext]="{ $implicit: item }"
            />
          } @else if (!isFloating() || isFloatingAnimated()) {
            {{ model().emptyText }}
          }
        </button>
        <!-- eslint-enable @angular-eslint/template/role-has-required-aria -->
      </ng-template>
    </qui-form-field-input-wrapper>
    <ng-template #edit>
      <span class="qui-form-field__item qui-form-field__link">
        <qui-icon class="qui-form-field__icon" icon="edit" />
      </span>
    </ng-template>
  `,
})
export class QuiAutocompleteSelectFieldComponent<TItem, TValue>
  extends QuiFormFieldInputBase<QuiAutocompleteFieldModel<TItem, TValue>>
  implements AfterContentInit
{
  /** Draws the chosen option: `<ng-template #quiAutocompleteSelectedItem let-item>`. */
  protected readonly quiAutocompleteSelectedItem = contentChild('quiAutocompleteSelectedItem', { read: TemplateRef });
  private readonly edit = viewChild.required('edit', { read: TemplateRef });

  /** A tap on the field while it is not disabled. */
  readonly clicked = output<void>();

  protected readonly selectedItem = watchSelectedItem(this.model, watchOptions(this.model));
  /** From a tap until the focus comes back from the list. */
  protected isChoosing = false;

  ngAfterContentInit(): void {
    if (!this.quiAutocompleteSelectedItem()) throw new Error('Content quiAutocompleteSelectedItem is mandatory');
  }

  protected press(): void {
    if (this.isDisabled()) return;
    this.isChoosing = true;
    this.clicked.emit();
  }

  /** A customer who leaves the field, and not only for its list, hears of its errors. */
  protected spanElementFocusout(): void {
    if (!this.isChoosing) this.model().showErrorsInView();
  }

  protected override getDefaultAfterInside(): TemplateRef<unknown> | undefined {
    return this.labelType() === 'default' ? this.edit() : undefined;
  }
  protected override getDefaultAfter(): TemplateRef<unknown> | undefined {
    return this.labelType() === 'encompassed' ? this.edit() : undefined;
  }
}

/** What a screen imports to place autocomplete fields. */
export const QuiAutocompleteSelectFieldModule = [QuiAutocompleteSelectFieldComponent] as const;
