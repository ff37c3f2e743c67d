import { NgTemplateOutlet } from '@angular/common';
import {
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  computed,
  contentChild,
  input,
  model,
  TemplateRef,
  ViewEncapsulation,
} from '@angular/core';

import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiPressDirective } from '../press/press.directive';

const types = ['primary', 'secondary', 'terciary'];
let panelCount = 0;

/** A card with an optional header and a body that can be folded away. */
@Component({
  selector: 'qui-panel',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiIconComponent],
  host: { class: 'qui-component qui-panel', '[class]': 'typeClass()', '[attr.title]': 'null' },
  templateUrl: './panel.component.html',
  styleUrl: './panel.component.scss',
})
export class QuiPanelComponent {
  readonly title = input<string | null>();
  readonly header = input(true, { transform: booleanAttribute });
  /** Whether there is a body. Only the value `true` shows it; any text hides it, also the text "true". */
  readonly content = input<boolean | string | null | undefined>(true);
  readonly collapsable = input(false, { transform: booleanAttribute });
  readonly collapsed = model(false);
  /** The side of the chevron. */
  readonly collapseIconAlign = input<string>('right');
  /** "clean" gives a plain header over a line. */
  readonly panelMode = input<string>('default');
  readonly panelTitleCenter = input(false, { transform: booleanAttribute });
  /** "primary", "secondary" for something that can be chosen, "terciary" for a card that begins with an amount. */
  readonly panelType = input<string>('primary');
  readonly required = input(false, { transform: booleanAttribute });

  // Own children only: a panel inside this one has templates of the same names.
  protected readonly headerTemplate = contentChild('headerTemplate', { read: TemplateRef, descendants: false });
  protected readonly outLeft = contentChild('headerOutLeftTemplate', { read: TemplateRef, descendants: false });
  protected readonly outRight = contentChild('headerOutRightTemplate', { read: TemplateRef, descendants: false });
  protected readonly noPaddingContent = contentChild('noPaddingContent', { read: TemplateRef, descendants: false });

  protected readonly typeClass = computed(() =>
    types.includes(this.panelType()) ? `qui-panel--${this.panelType()}` : '',
  );
  protected readonly titleId = `quiPanelTitle_${panelCount++}`;
  protected readonly contentId = `${this.titleId}_content`;
  protected readonly hasChevron = computed(() => this.collapsable() && !!this.content());

  /** Folds or unfolds the body, if the panel can do that. */
  toggle(): void {
    if (this.collapsable()) this.collapsed.update((isCollapsed) => !isCollapsed);
  }
}

// The compiler finds the parts of the list only where the list itself stands.
export { QuiPressDirective };
export const QuiPanelModule = [QuiPanelComponent, QuiPressDirective] as const;
