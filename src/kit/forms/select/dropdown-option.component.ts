import { Highlightable } from '@angular/cdk/a11y';
import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  ElementRef,
  inject,
  input,
  signal,
  TemplateRef,
  ViewEncapsulation,
} from '@angular/core';

import { QuiIconComponent } from '#kit/shell/icon/icon.component';

let optionCount = 0;

/** One option of an open drop-down list. */
@Component({
  selector: 'qui-dropdown-field-option',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiIconComponent],
  host: {
    class: 'qui-component qui-dropdown-option',
    role: 'option',
    '[id]': 'id',
    '[class.isActive]': 'isActive()',
    '[class.isHighlighted]': 'isHighlighted()',
    '[attr.aria-selected]': 'isActive()',
    // A long press chooses nothing and opens no menu of the web view.
    '(contextmenu)': '$event.preventDefault()',
  },
  template: `
    <span class="qui-dropdown-option__text">
      @if (itemTemplate(); as template) {
        <ng-container
          [ngTemplateOutlet]="template"
          [ngTemplateOutletContext]="{ $implicit: item(), value: value(), key: key(), isActive: isActive() }"
        />
      } @else {
        {{ value() }}
      }
    </span>
    @if (isActive()) {
      <qui-icon icon="check" />
    }
  `,
})
export class QuiDropdownFieldOptionComponent implements Highlightable {
  private readonly element: HTMLElement = inject(ElementRef).nativeElement;
  readonly id = `qui-dropdown-option-${++optionCount}`;

  /** What the field holds when this option is chosen. */
  readonly key = input.required<unknown>();
  /** What the customer reads. */
  readonly value = input.required<string>();
  readonly item = input<unknown>();
  readonly itemTemplate = input<TemplateRef<unknown>>();
  /** Whether it is the chosen one. */
  readonly isActive = input(false);

  /** Whether the keyboard stands on it. */
  protected readonly isHighlighted = signal(false);

  getLabel(): string {
    return this.value();
  }
  setActiveStyles(): void {
    this.isHighlighted.set(true);
    this.element.scrollIntoView?.({ block: 'nearest' });
  }
  setInactiveStyles(): void {
    this.isHighlighted.set(false);
  }
}
