/*
 * Draws a button for each projected tab item and keeps one of them active as long as there are
 * any. Items hold their own active state; after a render the control reads it and corrects none or
 * several. Presses, arrow keys and those corrections share one path, choose, which switches the
 * items and then scrolls the label into view. The remembered active item tells a new choice from a
 * repeated one.
 */
import {
  afterNextRender,
  afterRenderEffect,
  ChangeDetectionStrategy,
  Component,
  contentChildren,
  ElementRef,
  inject,
  Injector,
  input,
  output,
  untracked,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';

import { QuiLanguageService } from '#kit/services/language.service';
import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiTabItemComponent } from './tab-item.component';

/** A row of tabs over the content of the one that is active. */
@Component({
  selector: 'qui-tab-control',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiIconComponent],
  host: {
    class: 'qui-component qui-tab-control',
    '[class.qui-tab-control--fixed]': 'isFixed()',
    '[class.qui-tab-control--public]': "type() === 'public'",
    '[class.qui-tab-control--private]': "type() === 'private'",
  },
  template: `
    <div #header class="qui-tab-control__header">
      <div class="qui-tab-control__box" role="tablist">
        @for (item of items(); track item) {
          <button
            type="button"
            role="tab"
            class="qui-tab-control__header-item"
            [id]="item.labelId"
            [class.qui-tab-control__header-item--active]="item.active()"
            [attr.aria-selected]="item.active()"
            [attr.data-test]="item.testId()"
            [tabindex]="item.active() ? 0 : -1"
            (click)="choose(item)"
            (keydown)="chooseByKey(item, $event)"
          >
            @if (item.icon(); as icon) {
              <qui-icon class="qui-tab-control__header-item-icon" [icon]="icon" />
            }
            {{ item.label() }}
          </button>
        }
      </div>
    </div>
    @if (content()) {
      <div class="qui-tab-control__content"><ng-content /></div>
    }
  `,
  styleUrl: './tab-control.component.scss',
})
export class QuiTabControlComponent {
  private readonly language = inject(QuiLanguageService);
  private readonly injector = inject(Injector);

  /** Whether the content of the active tab shows below the row. */
  readonly content = input(true);
  /** Whether the tabs share the width; otherwise the row scrolls. */
  readonly isFixed = input(true);
  readonly type = input<string>();

  /** The customer has tapped the tab that is active already. */
  readonly chosenAgain = output();

  protected readonly items = contentChildren(QuiTabItemComponent);
  private readonly header = viewChild.required<ElementRef<HTMLElement>>('header');
  private activeItem?: QuiTabItemComponent;

  constructor() {
    // After the refresh, because tabs inside a loop or a condition get their values only during it.
    afterRenderEffect(() => {
      const items = this.items();
      const active = items.filter((item) => item.active());
      // Choosing changes the states tracked above, so the effect runs once more, then finds a
      // single active tab and merely remembers it.
      untracked(() => this.keepOneActive(items, active));
    });
  }

  protected choose(item: QuiTabItemComponent): void {
    // The second condition matters when the screen has switched off the remembered tab: choosing
    // it must activate it again, not report a repeated tap.
    if (item !== this.activeItem || !item.active()) {
      // The chosen item is switched off too if it was marked, so it emits false and then true.
      for (const other of this.items()) other.deactivate();
      item.activate();
      this.activeItem = item;
    } else {
      this.chosenAgain.emit();
    }
    // Measured after the next render, when the label has its active look. The injector is passed
    // because clicks run outside an injection context.
    afterNextRender({ read: () => this.scrollToMiddle(item) }, { injector: this.injector });
  }

  protected chooseByKey(item: QuiTabItemComponent, event: KeyboardEvent): void {
    const forward = this.language.currentLanguage.isRtl ? 'ArrowLeft' : 'ArrowRight';
    // Other keys keep their usual effect in the browser.
    if (event.key !== 'ArrowLeft' && event.key !== 'ArrowRight') return;
    event.preventDefault();
    const items = this.items();
    // Wraps at both ends: of three tabs, the last gives 3 % 3 = 0, and the first gives -1, which
    // at() reads as the last.
    const next = items.at((items.indexOf(item) + (event.key === forward ? 1 : -1)) % items.length);
    if (!next) return;
    this.choose(next);
    // The browser must not scroll for the focus, as choose has already planned its own scroll.
    document.getElementById(next.labelId)?.focus({ preventScroll: true });
  }

  /**
   * A tab newly marked by the screen beats the remembered one, and without any mark the first tab
   * is taken. An empty list changes nothing.
   */
  private keepOneActive(items: readonly QuiTabItemComponent[], active: readonly QuiTabItemComponent[]): void {
    if (active.length === 1) this.activeItem = active[0];
    else if (active.length > 1) this.choose(active.find((item) => item !== this.activeItem) ?? active[0]);
    else if (items.length) this.choose(items[0]);
  }

  private scrollToMiddle(item: QuiTabItemComponent): void {
    const header = this.header().nativeElement;
    const label = document.getElementById(item.labelId);
    // A label 100 wide at 200 in a header 300 wide gives 200 - (300 - 100) / 2 = 100, which puts
    // its middle at the header's middle.
    if (label) header.scrollTo?.({ left: label.offsetLeft - (header.clientWidth - label.offsetWidth) / 2 });
  }
}

// The compiler finds the parts of the list only where the list itself stands.
export { QuiTabItemComponent };
export const QuiTabsModule = [QuiTabControlComponent, QuiTabItemComponent] as const;
