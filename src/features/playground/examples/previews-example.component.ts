/*
 * Shows one full-width button that starts the public previews flow by sending an event to the
 * active flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { publicPreviews } from '#features/public/previews/previews.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';

/** Leads to the screens before the login that no journey of a customer opens. */
@Component({
  selector: 'app-previews-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, TranslatePipe],
  template: `<qui-button
    type="full"
    typeStyle="secondary"
    [text]="'playground.shared.open' | translate"
    (execute)="open()"
  />`,
})
export class PreviewsExampleComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected open(): void {
    // Only names the flow; the component does no routing of its own. Taking the name from
    // publicPreviews keeps it in step with the flow's definition.
    this.activeFlow.sendEvent({ name: publicPreviews.flowName });
  }
}
