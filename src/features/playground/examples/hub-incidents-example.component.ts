/*
 * Opens a hub with the details of one sample ticket and styles its header by scroll position.
 * openHub hands the template to the hub service and keeps the reference that closeHub needs, and
 * both switch the showHeader signal. stickyHeader compares how far the event's target has scrolled
 * with the height of the header.
 */
import { ChangeDetectionStrategy, Component, ElementRef, inject, signal, TemplateRef, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiPressDirective } from '#kit/display/press/press.directive';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiGridModule } from '#kit/layout/grid';
import { QuiHubService } from '#kit/overlays/hub/hub.service';
import { QuiHubRef } from '#kit/overlays/hub/hub.types';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { ViewerRow, ViewerRowsComponent } from '../parts/viewer-rows.component';

/**
 * Only the label gets the prefix: status becomes playground.hub.status. The value is passed on as
 * given, so a value that is a translation key must be written out in full.
 */
const row = (label: string, value: string): ViewerRow => ({ label: `playground.hub.${label}`, value });

/** A hub whose header gets an edge once its content scrolls below it. */
@Component({
  selector: 'app-hub-incidents-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    QuiButtonModule,
    QuiFormLayoutModule,
    QuiGridModule,
    QuiIconsModule,
    QuiPanelModule,
    QuiPressDirective,
    QuiTextModule,
    TranslatePipe,
    ViewerRowsComponent,
  ],
  templateUrl: './hub-incidents-example.component.html',
})
export class HubIncidentsExampleComponent {
  private readonly hubs = inject(QuiHubService);
  private readonly incidentsHub = viewChild.required<TemplateRef<unknown>>('incidentsHub');
  /**
   * Not required, unlike the template query, so it reads as undefined while there is no header
   * element, and stickyHeader has to allow for that.
   */
  private readonly hubHeader = viewChild<ElementRef<HTMLElement>>('hubHeaderComponent');
  private hub?: QuiHubRef;
  protected readonly showHeader = signal(false);

  protected readonly ticket = [
    row('reference', '123456789'),
    row('status', 'playground.hub.open'),
    row('submitted', 'playground.hub.date'),
    row('subject', 'playground.hub.subject-value'),
    row('attachment', 'transaction.pdf'),
    row('transaction-date', 'playground.hub.date'),
    row('branch', 'playground.hub.branch-value'),
  ];

  protected openHub(): void {
    this.hub = this.hubs.open(this.incidentsHub(), {
      customHubClass: 'qui-hub--no-padding qui-hub--incidents',
      top: '44px',
    });
    this.showHeader.set(true);
  }

  protected closeHub(): void {
    this.hub?.closeHubWithAnimation();
    // Switched off straight after the closing call, without waiting for the animation to end.
    this.showHeader.set(false);
  }

  protected stickyHeader({ target }: Event): void {
    const header = this.hubHeader()?.nativeElement;
    // With a header 56 pixels high, a scrollTop of 56 does not count as scrolled yet and 57 does.
    // Without a header the limit falls back to 0 and the toggle below is skipped.
    const isScrolled = (target as HTMLElement).scrollTop > (header?.offsetHeight ?? 0);
    // The second argument sets the class on or off outright, so repeated scroll events on the same
    // side of the limit do not flip it. Writing to the element directly needs no signal or
    // template binding.
    header?.classList.toggle('qui-hub-generic-header--is-sticky', isScrolled);
  }
}
