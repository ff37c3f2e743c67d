import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

const problems: Record<number, string> = {
  0: 'public.auth.components.loginCTA.noAnswer',
  // Nobody is logged in here: the bank has forgotten the attempt.
  401: 'public.auth.attempt_ended',
};

/** The key of the text that says why the bank could not look at a request; nothing where it has refused it. */
export const bankProblem = (failure: unknown): string | undefined => problems[Object(failure).status];

/** The same, or else what the page has to say about a refusal. */
export function bankProblems(failure: unknown, refusal: readonly string[]): readonly string[] {
  const problem = bankProblem(failure);
  return problem ? [problem] : refusal;
}

/** Tells, above the button, why the bank could not look at the last request of the page. */
@Component({
  selector: 'app-bank-problem',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TranslatePipe],
  host: { role: 'alert' },
  template: `
    @if (problems().length) {
      <p>
        @for (problem of problems(); track problem) {
          {{ problem | translate }}
        }
      </p>
    }
  `,
  styles: `
    :host {
      display: block;
    }
    :host(:empty) {
      position: absolute;
    }
    p {
      color: var(--bad-700);
      text-align: center;
    }
  `,
})
export class BankProblemComponent {
  readonly failure = input.required<unknown>();
  /** Sentences, or their keys, about a request that the bank has refused. */
  readonly refusal = input<readonly string[]>([]);

  protected readonly problems = computed(() => bankProblems(this.failure(), this.refusal()));
}
