/*
 * Supplies heading levels, extra classes and variants to the template and describes the computed
 * font of each level. After the first render the component looks up one heading per level inside
 * its own host element, reads its computed style and stores the summaries in a signal keyed by
 * level.
 */
import { NgTemplateOutlet } from '@angular/common';
import { afterNextRender, ChangeDetectionStrategy, Component, ElementRef, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';

/**
 * as const keeps the literal names, so Level becomes the union of 'h2' to 'h6' and the records
 * below reject other keys.
 */
const levels = ['h2', 'h3', 'h4', 'h5', 'h6'] as const;
type Level = (typeof levels)[number];

/** The headings as the app's style sheet draws them, with the type that the browser really uses. */
@Component({
  selector: 'app-headings-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgTemplateOutlet, QuiSeparatorModule, QuiTextModule, TranslatePipe],
  templateUrl: './headings-example.component.html',
})
export class HeadingsExampleComponent {
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;
  protected readonly levels = levels;
  /**
   * Partial because only some levels have an extra class; looking up h2 gives undefined.
   */
  protected readonly extraClass: Partial<Record<Level, { name: string; caption: string }>> = {
    h4: { name: 'h4-text-color-senary', caption: 'playground.headings.senary' },
    h6: { name: 'h6-primary-medium-name', caption: 'playground.headings.name' },
  };
  protected readonly variants = [
    { name: 'alert', caption: 'playground.headings.add-alert' },
    { name: 'warning', caption: 'playground.headings.add-warning' },
    { name: 'dot-notification', caption: 'playground.headings.add-dot' },
  ];
  /**
   * Empty until the first render is over, so the template must cope with a level that has no
   * entry.
   */
  protected readonly fonts = signal<Partial<Record<Level, string>>>({});

  constructor() {
    // querySelector needs the headings in the DOM and getComputedStyle needs a browser, so this
    // waits for the render and is skipped on the server. The first match per level is the one
    // described.
    afterNextRender(() =>
      this.fonts.set(Object.fromEntries(levels.map((level) => [level, describeFont(this.host.querySelector(level))]))),
    );
  }
}

function describeFont(element: Element | null): string {
  if (!element) return '';
  const { fontFamily, fontWeight, fontSize, lineHeight, letterSpacing, color } = getComputedStyle(element);
  // Keeps the first family of the list and drops its double quotes, so "Open Sans", sans-serif
  // becomes Open Sans.
  const family = fontFamily.split(',')[0].replaceAll('"', '');
  return [`${family} ${fontWeight}`, fontSize, lineHeight, letterSpacing, color].join(' / ');
}
