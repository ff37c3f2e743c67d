/*
 * Shows a heading and a paragraph in a sheet that stays closed until a parent calls `open`. The
 * texts wait in a signal that the template reads.
 */
import { ChangeDetectionStrategy, Component, signal, viewChild } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

/** Explains an option in a sheet. Its texts are keys or finished texts. */
@Component({
  selector: 'app-about-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, LabelPipe],
  template: `
    <app-generic-hub-container isReadOnly [heading]="about().heading">
      <p>{{ about().text | label }}</p>
    </app-generic-hub-container>
  `,
  styles: ':host { position: absolute; } p { padding-block-end: var(--space-4); }',
})
export class AboutSheetComponent {
  /**
   * Throws when read before the view exists, so `open` must not be called from a parent's
   * constructor.
   */
  private readonly sheet = viewChild.required(GenericHubContainerComponent);

  protected readonly about = signal({ heading: '', text: '' });

  open(heading = '', text = ''): void {
    // Both texts are replaced together, so nothing from an earlier call remains.
    this.about.set({ heading, text });
    this.sheet().openHub();
  }
}
