import {
  ChangeDetectionStrategy,
  Component,
  computed,
  effect,
  ElementRef,
  inject,
  input,
  ViewEncapsulation,
} from '@angular/core';

import { QuiPressDirective } from '../../display/press/press.directive';
import { QuiIconRegistry } from './icon-registry';

/** One icon by name, drawn in the colour of the text around it. */
@Component({
  selector: 'qui-icon',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'qui-component qui-icon',
    '[class]': 'getIconClass()',
    '[style.background]': 'fillBg()',
    '[attr.aria-label]': 'label()',
  },
  template: '',
  styleUrl: './icon.component.scss',
})
export class QuiIconComponent {
  private readonly registry = inject(QuiIconRegistry);
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;

  /** The icon's name, such as "bell" or "chevronLeft". */
  readonly icon = input<string>();
  /** A background behind the icon. */
  readonly fillBg = input<string>();
  /** What the icon does, said by screen readers. Every icon that is tapped needs one. */
  readonly label = input<string>();

  /** The class that names the icon, with " filled" while it has a background. */
  readonly getIconClass = computed(() => this.icon() && `qui-icon-${this.icon()}${this.fillBg() ? ' filled' : ''}`);

  constructor() {
    effect((onCleanup) => {
      const icon = this.icon();
      if (!icon) return;
      // The clean-up drops a slow answer for an icon that is no longer asked for.
      const answer = this.registry.getSvgIcon(icon).subscribe({
        next: (svg) => this.show(svg),
        error: (error: Error) => console.error(`Error retrieving icon: ${error.message}`),
      });
      onCleanup(() => answer.unsubscribe());
    });
  }

  private show(svg: SVGElement): void {
    // Some web views read a style sheet inside a copied picture only after its text has changed.
    for (const style of svg.querySelectorAll('style')) style.textContent += ' ';
    svg.setAttribute('aria-hidden', 'true');
    this.host.replaceChildren(svg);
  }
}

// The compiler finds the parts of the list only where the list itself stands.
export { QuiPressDirective };
export const QuiIconsModule = [QuiIconComponent, QuiPressDirective] as const;
