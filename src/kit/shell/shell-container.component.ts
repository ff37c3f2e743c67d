import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, contentChild, TemplateRef, ViewEncapsulation } from '@angular/core';
import { RouterOutlet } from '@angular/router';

import { QuiScrollRegionDirective } from '../layout/scroll-region.directive';

/** An anchor below the scrolling content, found by its id. */
@Component({
  selector: 'qui-bottom-cta-area-container',
  changeDetection: ChangeDetectionStrategy.OnPush,
  host: { class: 'qui-component qui-bottom-cta-area-container' },
  template: `<div id="qui-bottom-cta-area"></div>`,
})
export class QuiBottomCtaAreaContainerComponent {}

/**
 * The frame of a page: header, scrolling content, footer. Header and footer are the templates named
 * `#quiShellHeaderTemplate` and `#quiShellFooterTemplate`, wherever they stand in the content.
 */
@Component({
  selector: 'qui-shell-container',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiBottomCtaAreaContainerComponent, QuiScrollRegionDirective],
  host: { class: 'qui-component qui-shell-container' },
  template: `
    @if (headerTemplate(); as template) {
      <div class="qui-shell__header"><ng-container [ngTemplateOutlet]="template" /></div>
    }
    <div class="qui-shell__content" quiScrollRegion [attr.role]="outlet() ? null : 'main'">
      <ng-content />
    </div>
    <div class="qui-shell__bottom-cta-area"><qui-bottom-cta-area-container /></div>
    @if (footerTemplate(); as template) {
      <div class="qui-shell__footer"><ng-container [ngTemplateOutlet]="template" /></div>
    }
  `,
  styleUrl: './shell-container.component.scss',
})
export class QuiShellContainerComponent {
  /** The frame of an area leaves it to the pages inside to be what is read first. */
  protected readonly outlet = contentChild(RouterOutlet);
  protected readonly headerTemplate = contentChild<TemplateRef<void>>('quiShellHeaderTemplate');
  protected readonly footerTemplate = contentChild<TemplateRef<void>>('quiShellFooterTemplate');
}

export const QuiShellModule = [QuiShellContainerComponent] as const;
