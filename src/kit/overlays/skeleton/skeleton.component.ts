/*
 * Draws the placeholder both in place and on the full screen. A given template replaces the usual
 * shapes entirely; without one there are seven bars, one as heading and three in each of two
 * cards. The translated label is there in both cases, and the status role lets screen readers
 * announce it.
 */
import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, input, TemplateRef, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** The shapes of what is still to come: those of the given template, or a heading above two cards. */
@Component({
  selector: 'qui-skeleton',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, TranslatePipe],
  host: { class: 'qui-component qui-skeleton', role: 'status' },
  template: `
    <span class="qui-skeleton__label">{{ 'qui-component.loading' | translate }}</span>
    @if (template(); as shapes) {
      <ng-container [ngTemplateOutlet]="shapes" />
    } @else {
      <div class="qui-skeleton__bar qui-skeleton__bar--title"></div>
      @for (card of [1, 2]; track card) {
        <div class="qui-skeleton__card">
          <div class="qui-skeleton__bar qui-skeleton__bar--short"></div>
          <div class="qui-skeleton__bar qui-skeleton__bar--title"></div>
          <div class="qui-skeleton__bar"></div>
        </div>
      }
    }
  `,
  styleUrl: './skeleton.component.scss',
})
export class QuiSkeletonComponent {
  /**
   * Stays undefined when the container holds no template, which selects the usual shapes.
   */
  readonly template = input<TemplateRef<unknown>>();
}
