/*
 * Draws a welcome with a numbered list of steps and a button that starts the first one. The texts
 * come from one constant list of translation keys, which feeds both the list and the button's
 * label. A click does nothing here but emit `activateAccountBtn`, so the parent decides what
 * follows; while `isWaiting` is true the button is not drawn at all.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';

/**
 * The order matters: the first entry is the one marked as active, and its text is also the label
 * of the button. Each `number` key must be unique, because the template tracks the entries by it.
 */
const steps = [
  {
    number: 'private.dashboard.tundra_activate_account.step_1.number',
    text: 'private.dashboard.tundra_activate_account.step_1.step',
  },
  {
    number: 'private.dashboard.tundra_activate_account.step_2.number',
    text: 'private.dashboard.tundra_activate_account.step_2.step',
  },
  {
    number: 'private.dashboard.tundra_activate_account.step_3.number',
    text: 'private.dashboard.tundra_activate_account.step_3.step',
  },
  {
    number: 'private.dashboard.tundra_activate_account.step_4.number',
    text: 'private.dashboard.tundra_activate_account.step_4.step',
  },
  {
    number: 'private.dashboard.tundra_activate_account.step_5.number',
    text: 'private.dashboard.tundra_activate_account.step_5.step',
  },
];

/** Welcomes a customer of the merged bank: five steps, and the first of them to begin with. */
@Component({
  selector: 'app-tundra-dashboard',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, TranslatePipe],
  template: `
    <h3 aria-level="2">{{ 'private.dashboard.tundra_activate_account.welcome' | translate }}</h3>
    <p>{{ 'private.dashboard.tundra_activate_account.sequence' | translate }}</p>
    <ol>
      @for (step of steps; track step.number; let first = $first) {
        <li [class.active]="first">
          <span class="number">{{ step.number | translate }}</span>
          <span>{{ step.text | translate }}</span>
        </li>
      }
    </ol>
    @if (!isWaiting()) {
      <qui-button
        type="full"
        typeStyle="primary"
        leftIcon="lock-fill"
        [text]="steps[0].text | translate"
        (execute)="activateAccountBtn.emit()"
      />
    }
    <p class="note">{{ 'private.dashboard.tundra_activate_account.always_in_sar' | translate }}</p>
  `,
  styleUrl: './tundra-dashboard.component.scss',
})
export class TundraDashboardComponent {
  /** The bank is at work on the first step: there is nothing to begin. */
  readonly isWaiting = input(false);
  /**
   * Can fire only while the button is drawn, that is, while `isWaiting` is false.
   */
  readonly activateAccountBtn = output();

  /**
   * The template sees only members of the class, so the constant is handed on here.
   */
  protected readonly steps = steps;
}
