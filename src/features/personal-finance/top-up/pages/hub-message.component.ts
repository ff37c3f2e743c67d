/*
 * Shows a title, a text and an apply button in a sheet that stays closed until a parent calls
 * openHub. The button first closes the sheet and then emits apply, so the parent can navigate with
 * no sheet left open. The component decides nothing itself.
 */
import { ChangeDetectionStrategy, Component, input, output, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

/** A sheet that says what the chosen kind of top-up means, before the customer applies for it. */
@Component({
  selector: 'app-generic-hub-message',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiButtonModule, TranslatePipe],
  host: { hidden: '' },
  template: `
    <app-generic-hub-container #hub [heading]="data().title">
      <p>{{ data().subtitle | translate }}</p>
      <div class="qui-page--layout-action">
        <qui-button
          type="full"
          typeStyle="primary"
          data-test="topup-apply"
          [text]="'private.personalFinance.top_up.actions.apply' | translate"
          (execute)="hub.closeHub(); apply.emit()"
        />
      </div>
    </app-generic-hub-container>
  `,
})
export class GenericHubMessageComponent {
  /**
   * Reading a required query before the view exists throws, so openHub may be called only after
   * this component has been rendered.
   */
  private readonly sheet = viewChild.required(GenericHubContainerComponent);

  /** Both are keys. */
  readonly data = input.required<{ readonly title: string; readonly subtitle: string }>();
  /**
   * Carries no value: the parent already knows which choice the message was about.
   */
  readonly apply = output();

  openHub(): void {
    this.sheet().openHub();
  }
}
