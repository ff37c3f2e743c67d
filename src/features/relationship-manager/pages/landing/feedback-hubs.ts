/*
 * Provides two sheets, one for stars and one for free text, that hold an answer but decide nothing
 * about it. The parent opens a sheet through open, the customer's input flows out through a
 * two-way model, and Done emits submitted. Neither sheet closes itself on Done, so the parent has
 * to call close and choose what comes next.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, input, model, output, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { RatingComponent } from '#shared/pickers/rating.component';

/** Asks for up to five stars. */
@Component({
  selector: 'app-rating-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiButtonModule, RatingComponent, TranslatePipe],
  host: { hidden: '' },
  template: `
    <app-generic-hub-container [heading]="title()" [headerContentLeft]="'common.buttons.skip' | translate">
      <p>{{ subtitle() }}</p>
      <app-rating [(rate)]="rate" />
      <div class="qui-page--layout-action">
        <qui-button
          type="full"
          typeStyle="primary"
          [disabled]="disabled()"
          [text]="'common.buttons.done' | translate"
          (execute)="submitted.emit()"
        />
      </div>
    </app-generic-hub-container>
  `,
})
export class RatingHubComponent {
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  readonly title = input.required<string>();
  readonly subtitle = input<string>();
  /**
   * The sheet doesn't derive this from rate, so a parent that wants at least one star has to bind
   * the condition itself.
   */
  readonly disabled = input(false);
  readonly rate = model(0);
  /**
   * Comes from the Done button alone. By then rate already holds the chosen stars, since the
   * picker writes to it directly.
   */
  readonly submitted = output();

  open(): void {
    this.hub().openHub();
  }

  close(): void {
    this.hub().closeHub();
  }
}

/** Asks what could be better. */
@Component({
  selector: 'app-feedback-form-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiButtonModule, QuiTextFieldModule, TranslatePipe],
  host: { hidden: '' },
  template: `
    <app-generic-hub-container
      heading="components.feedbackFormHub.title"
      [headerContentLeft]="'common.buttons.skip' | translate"
    >
      <qui-text-field [model]="field" />
      <div class="qui-page--layout-action">
        <qui-button
          type="full"
          typeStyle="primary"
          [text]="'common.buttons.done' | translate"
          (execute)="submitted.emit()"
        />
      </div>
    </app-generic-hub-container>
  `,
})
export class FeedbackFormHubComponent {
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  readonly feedbackText = model('');
  readonly submitted = output();

  protected readonly field = new QuiTextFieldModel({
    label: translated('components.feedbackFormHub.label'),
    validators: [QuiValidators.maxLength(200)],
  });

  constructor() {
    // Copies typed text into the model at once, so the parent has the current text when submitted
    // fires. The other direction runs in open.
    this.field.valueChange$.subscribe((text) => this.feedbackText.set(text));
    // The field model is created by hand with new, so Angular won't clean it up. Its disposal is
    // tied to the component's end here.
    inject(DestroyRef).onDestroy(() => this.field.dispose());
  }

  open(): void {
    // Loads the parent's text before the sheet shows. A value the parent sets while the sheet is
    // open reaches the field at the next open, not sooner.
    this.field.value = this.feedbackText();
    this.hub().openHub();
  }

  close(): void {
    this.hub().closeHub();
  }
}
