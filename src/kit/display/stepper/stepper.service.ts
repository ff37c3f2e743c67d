import { Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';

/** Where the customer stands in a form of several pages. */
export interface QuiStepperStep {
  title?: string;
  description?: string;
  /** Counted from 1. */
  stepNumber?: number;
  stepLength?: number;
}

/** Holds the current step for every page that shows it; it stays until a page changes or clears it. */
@Injectable({ providedIn: 'root' })
export class QuiStepperService {
  private readonly currentStep = new BehaviorSubject<QuiStepperStep | null>(null);
  readonly currentStep$ = this.currentStep.asObservable();

  /** Shows a step; nothing hides the stepper. */
  nextStep(step?: QuiStepperStep | null): void {
    this.currentStep.next(step ?? null);
  }
}
