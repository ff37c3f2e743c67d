import {
  ChangeDetectionStrategy,
  Component,
  ElementRef,
  ViewEncapsulation,
  computed,
  effect,
  inject,
  input,
} from '@angular/core';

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
    '[attr.role]': "label() ? 'button' : null",
    '[attr.tabindex]': 'label() ? 0 : null',
    '[attr.aria-label]': 'label()',
    '(keydown.enter)': 'press($event)',
    '(keydown.space)': 'press($event)',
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
  /** What the icon does, for screen readers and the keyboard. Give it to every icon that is tapped. */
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

  protected press(event: Event): void {
    if (!this.label()) return;
    event.preventDefault();
    this.host.click();
  }

  private show(svg: SVGElement): void {
    // Some web views read a style sheet inside a copied picture only after its text has changed.
    for (const style of svg.querySelectorAll('style')) style.textContent += ' ';
    svg.setAttribute('aria-hidden', 'true');
    this.host.replaceChildren(svg);
  }
}

/** What a screen imports to show icons. */
export const QuiIconsModule = [QuiIconComponent] as const;
