/*
 * Confirms the saved bill by the name of its biller and hands control back to the flow when the
 * customer is done. It reads the draft that the form filled, which is still there because the flow
 * resets the facade at its start and not after saving.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { nameOfBiller } from '../../billers/biller-name';
import { privateAddSadadBiller } from '../../sadad.flow-names';
import { AddSadadBillerFacade } from '../add-biller.facade';

/** The bill is saved. */
@Component({
  selector: 'app-add-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, TranslatePipe],
  template: `<app-generic-result-page
    title="private.addSadadBiller.successView.title"
    desc="private.addSadadBiller.successView.line"
    [params]="{ name, subtitle: 'private.addSadadBiller.successView.subtitle' | translate }"
    (done)="done()"
  />`,
})
export class AddSadadBillerSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Read once at creation; inject is allowed here because field initialisers run in the injection
   * context of the component.
   */
  protected readonly name = nameOfBiller(inject(AddSadadBillerFacade).draft.biller);

  /**
   * The page doesn't choose the next screen: addSuccessProcess of the flow does, on this event.
   */
  protected done(): void {
    this.activeFlow.sendEvent({ name: privateAddSadadBiller.events.done });
  }
}
