import {
  afterNextRender,
  afterRenderEffect,
  ChangeDetectionStrategy,
  Component,
  computed,
  ElementRef,
  inject,
  input,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { ExplanationComponent } from '#shared/containers/explanation.component';

/** Something that the customer must tick. Its texts are keys. */
export interface Declaration {
  readonly text: string;
  readonly testId: string;
  /** What "Learn more" shows in a sheet, */
  readonly title?: string;
  readonly explanation?: string;
  /** or what it does instead. */
  readonly learnMore?: () => void;
}

/** Boxes that must all be ticked, each with its explanation. */
@Component({
  selector: 'app-declarations',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ExplanationComponent, QuiCheckboxFieldModule, QuiTextModule, TranslatePipe],
  template: `
    @for (box of boxes(); track box.testId) {
      <qui-checkbox-field class="qui-checkbox--terms-conditions" [attr.data-test]="box.testId" [model]="box.model">
        <ng-template #after
          >{{ box.text | translate }}
          <qui-text type="link" (click)="explain(box, box.model)">{{ linkText() | translate }}</qui-text></ng-template
        >
      </qui-checkbox-field>
    }
    <app-explanation />
  `,
  styles: ':host { display: grid; gap: var(--space-1); } qui-text { white-space: nowrap; }',
})
export class DeclarationsComponent {
  private readonly explanation = viewChild.required(ExplanationComponent);

  readonly declarations = input.required<readonly Declaration[]>();
  readonly linkText = input.required<string>();
  /** Opening an explanation also ticks its box. */
  readonly ticksOnLearnMore = input(false);

  protected readonly boxes = computed(() =>
    this.declarations().map((declaration) => ({ ...declaration, model: untracked(() => new QuiCheckboxFieldModel()) })),
  );
  private readonly given = signal(false);

  readonly areAccepted = computed(() => this.given() && this.boxes().every(({ model }) => model.value));

  constructor() {
    // The page around it asks before the declarations are handed in.
    afterNextRender(() => this.given.set(true));
    // Below a long list the last box may be out of sight, and with it the reason why the button is off.
    const host: HTMLElement = inject(ElementRef).nativeElement;
    afterRenderEffect(() => {
      const boxes = this.boxes();
      if (boxes.length > 2 && boxes.findIndex(({ model }) => !model.value) === boxes.length - 1)
        host.scrollIntoView({ block: 'center' });
    });
  }

  protected explain({ title = '', explanation = '', learnMore }: Declaration, box: QuiCheckboxFieldModel): void {
    if (this.ticksOnLearnMore()) box.value = true;
    if (learnMore) learnMore();
    else this.explanation().open(title, explanation);
  }
}
