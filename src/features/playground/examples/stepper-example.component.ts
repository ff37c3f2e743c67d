/*
 * Shows a stepper whose content arrives through a service and not through inputs. The constructor
 * listens to two translated texts and sends them on as step 1 of 3.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { QuiStepperModule } from '#kit/display/stepper/stepper.component';
import { QuiStepperService } from '#kit/display/stepper/stepper.service';

@Component({
  selector: 'app-stepper-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiStepperModule, TranslatePipe],
  template: `
    <p class="c-playground-subtitle">{{ 'playground.stepper.stepper' | translate }}</p>
    <qui-stepper />
  `,
})
export class StepperExampleComponent {
  private readonly stepper = inject(QuiStepperService);

  constructor() {
    const [title, description] = ['playground.stepper.title', 'playground.stepper.description'];
    const texts$ = inject(TranslateService).stream([title, description]);
    // Used for its subscription, not its value: it subscribes at once and ends when the component
    // is destroyed. The stream emits again when the language changes, so the step is sent anew
    // with the new texts.
    toSignal(texts$.pipe(tap((texts) => this.step1(texts[title], texts[description]))));
  }

  private step1(title: string, description: string): void {
    this.stepper.nextStep({ title, description, stepNumber: 1, stepLength: 3 });
  }
}
