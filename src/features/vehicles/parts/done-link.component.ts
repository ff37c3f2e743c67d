/*
 * Shows a Done link that sends one event to the active flow when it is clicked.
 */
import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiTextModule } from '#kit/display/text/text.component';

/** Done in the header of a page that has nothing to cancel. */
@Component({
  selector: 'app-done-link',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiTextModule, TranslatePipe],
  template: `<qui-text type="link" data-test="done" (click)="send()">{{
    'common.buttons.done' | translate
  }}</qui-text>`,
})
export class DoneLinkComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Without a value from the parent, Done sends the same event as Cancel. Another name lets the
   * flow tell the two apart. It is read at the click, so a later value counts.
   */
  readonly event = input<string>(FlowEvents.Cancel);

  protected send(): void {
    this.activeFlow.sendEvent({ name: this.event() });
  }
}
