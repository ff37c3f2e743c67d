import { ChangeDetectionStrategy, Component, signal, viewChild } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

/** A sheet that explains one thing. */
@Component({
  selector: 'app-explanation',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, LabelPipe],
  host: { hidden: '' },
  template: `<app-generic-hub-container isReadOnly [heading]="shown().title"
    ><p>{{ shown().text | label }}</p></app-generic-hub-container
  >`,
})
export class ExplanationComponent {
  private readonly hub = viewChild.required(GenericHubContainerComponent);
  protected readonly shown = signal({ title: '', text: '' });

  open(title: string, text: string): void {
    this.shown.set({ title, text });
    this.hub().openHub();
  }
}
