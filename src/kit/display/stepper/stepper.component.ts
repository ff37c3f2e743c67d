/*
 * Turns the step held by the service into an angle and a class for the ring. Step and language are
 * read inside computed values, so percent comes first and both rotation and class follow from it.
 * No step, or a length of 0, gives an empty ring instead of a division by zero.
 */
import { ChangeDetectionStrategy, Component, computed, inject, ViewEncapsulation } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiLanguageService } from '#kit/services/language.service';

import { QuiStepperService } from './stepper.service';

/** The current step of a form in words, and as a ring that fills in reading direction. */
@Component({
  selector: 'qui-stepper',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [TranslatePipe],
  templateUrl: './stepper.component.html',
  styleUrl: './stepper.component.scss',
})
export class QuiStepperComponent {
  private readonly language = inject(QuiLanguageService);
  protected readonly step = toSignal(inject(QuiStepperService).currentStep$);

  protected readonly percent = computed(() => {
    const { stepNumber = 0, stepLength = 0 } = this.step() ?? {};
    return stepLength > 0 ? (stepNumber / stepLength) * 100 : 0;
  });
  protected readonly clockwise = computed(() => !this.language.currentLanguage.isRtl);
  /**
   * The ring starts at -135 degrees and gains 3.6 per percent; right to left it starts at 45 and
   * loses them. At 50 % that is 45 and -135.
   */
  protected readonly rotation = computed(() => {
    const angle = this.clockwise() ? 3.6 * this.percent() - 135 : 45 - 3.6 * this.percent();
    return `rotateZ(${angle}deg)`;
  });
  /** The second half of the ring: still empty up to 50 %, full above. */
  protected readonly offsetClass = computed(() => {
    const half = this.percent() > 50 ? 'progress-2' : 'offset';
    return `qui-stepper__circle-${half}${this.clockwise() ? '' : '--rtl'}`;
  });
}

export const QuiStepperModule = [QuiStepperComponent] as const;
