/*
 * Builds a form of sliders with different ranges, some of them disabled, for the template to show.
 * A table of levels turns each feedback mark into a face and a sentence, so both follow from one
 * list and stay in step.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiSliderFieldModel } from '#kit/forms/models/slider-field.model';
import { QuiSliderModule } from '#kit/forms/slider/slider.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

const checkbooks = { min: 25, max: 75, step: 25, defaultValue: 25 };
const percent = { min: 0, max: 100, step: 1, defaultValue: 0 };
/** How likely each mark from 0 to 10 is, in four levels. */
const levels = [0, 0, 0, 0, 1, 1, 1, 2, 2, 3, 3];
/**
 * The marks serve as positions in the table of levels, so the range and the table's eleven entries
 * have to change together.
 */
const marks = { min: 0, max: 10, step: 1, defaultValue: 0 };

class SliderForm extends QuiFormModel {
  readonly completeField = new QuiSliderFieldModel(checkbooks);
  readonly completeFieldDisabled = new QuiSliderFieldModel({ ...checkbooks, disabled: true });
  readonly limitField = new QuiSliderFieldModel({ min: 0, max: 50000, defaultValue: 10000 });
  readonly completeField2 = new QuiSliderFieldModel(percent);
  readonly allValues = new QuiSliderFieldModel(percent);
  readonly feedback = new QuiSliderFieldModel(marks);
  readonly feedbackDisabled = new QuiSliderFieldModel({ ...marks, disabled: true });

  constructor() {
    super();
    // Has to run here and not in the base constructor: the fields of this class are assigned only
    // after super() returns, so an earlier call would not find them.
    this.init();
  }
}

@Component({
  selector: 'app-slider-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiSeparatorModule, QuiSliderModule, QuiTextModule, TranslatePipe],
  templateUrl: './slider-example.component.html',
  styleUrl: './slider-example.component.scss',
})
export class SliderExampleComponent {
  protected readonly myForm = new SliderForm();
  /**
   * Mark 5 has level 1 and gets "smiley-meh"; mark 8 has level 2. Levels 2 and 3 share a face but
   * differ in their sentence.
   */
  protected readonly faces = levels.map((level) => ['smiley-sad', 'smiley-meh', 'smiley', 'smiley'][level]);
  /** What the customer says with each mark from 0 to 10. */
  protected readonly feedbackSentences = levels.map((level) => `playground.slider.likely-${level}`);
}
