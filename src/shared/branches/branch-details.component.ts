/*
 * Shows one location that the parent hands in, and passes both actions that leave the app, the
 * route and the telephone call, to the system browser. BranchTexts words the name, the kinds of
 * offer and the times. Choosing the location is only reported to the parent through an output;
 * nothing is stored here.
 */
import { ChangeDetectionStrategy, Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';
import { SystemBrowserService } from '#native/browsers/system-browser.service';

import { settings } from '../settings';
import type { BranchLocation } from './branch-location';
import { BranchTexts } from './branch-texts';

/** One location: when it is open, how to get there and, where a branch can be chosen, a way to choose it. */
@Component({
  selector: 'app-branch-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiSeparatorModule, QuiTextModule, QuiTextViewerFieldModule, TranslatePipe],
  template: `
    <qui-text type="h3" align="left">{{ texts.nameOf(branch()) }}</qui-text>
    <qui-text color="secondary" align="left">{{ texts.typesOf(branch()) }}</qui-text>
    <qui-separator type="empty" />
    @for (line of branch().branchTimings; track $index) {
      <qui-text-viewer-field
        class="qui-form-field--text-viewer__branch-details"
        labelType="row"
        [label]="line.day | translate"
        [value]="texts.timesOf(line)"
        [viewerType]="line.shouldCall ? 'link' : 'default'"
        (clicked)="line.shouldCall && call()"
      />
    }
    <qui-separator type="empty" />
    @if (isSelectable()) {
      <qui-button type="full" typeStyle="primary" [text]="selectText()" (execute)="selected.emit()" />
      <qui-text type="link" align="center" color="quinary" (click)="showWay()">
        {{ 'private.branch.hubs.actions.getDirections' | translate }}
      </qui-text>
    } @else {
      <qui-button
        type="full"
        typeStyle="primary"
        leftIcon="arrow-up-right-diamond-fill"
        [text]="'private.branch.hubs.actions.getDirections' | translate"
        (execute)="showWay()"
      />
    }
  `,
  styles: `
    qui-button + qui-text {
      padding-block: var(--space-3);
    }
  `,
})
export class BranchDetailsComponent {
  private readonly browser = inject(SystemBrowserService);
  protected readonly texts = inject(BranchTexts);

  readonly branch = input.required<BranchLocation>();
  /**
   * When false, the button for choosing goes away and the directions move from a link below it
   * into the main button.
   */
  readonly isSelectable = input(true);
  /** What the button says that chooses the location. */
  readonly selectText = input('');
  /**
   * Carries no value, because the parent passed the location in and so already knows which one was
   * chosen.
   */
  readonly selected = output();

  protected showWay(): void {
    // Latitude comes first, joined to longitude by a comma without a blank: the main branch in
    // Riyadh adds "24.6949,46.6853" to the end of the configured address.
    const { lat, lng } = this.branch();
    this.browser.open(`${settings.pages.directions}${lat},${lng}`).subscribe();
  }

  /**
   * The template calls this only for a line with shouldCall, so a tap on an ordinary line of
   * opening times does nothing. The number is one for all branches, not one of this location.
   */
  protected call(): void {
    this.browser.open(`tel:${settings.phoneLines.branches}`).subscribe();
  }
}
