/*
 * Supplies the data for an offer page whose markup is in a separate HTML template. The form class
 * builds an amount field and a checkbox model, and the component exposes an instance of it
 * together with the header's back item and the consent names.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiStepperModule } from '#kit/display/stepper/stepper.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { PageActionsComponent } from '../parts/page-actions.component';
import { backItem, PageHeaderComponent } from '../parts/page-header.component';
import { sampleText } from '../parts/sample-text';

/**
 * The template refers to these members by name, so a rename here has to be repeated in the HTML
 * file.
 */
class Page02bForm extends QuiFormModel {
  readonly textField = new QuiTextFieldModel({ label: sampleText('playground.page.amount') });
  readonly checkboxField2 = new QuiCheckboxFieldModel();

  constructor() {
    super();
    // Must follow super(), since the two field models are assigned only once the base constructor
    // has finished; an earlier call would find them undefined.
    this.init();
  }
}

/** An offer with the customer's place in the form and two consents. */
@Component({
  selector: 'app-page-02b-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageActionsComponent,
    PageHeaderComponent,
    QuiCheckboxFieldModule,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiIconsModule,
    QuiSeparatorModule,
    QuiShellModule,
    QuiStepperModule,
    QuiTextFieldModule,
    QuiTextModule,
    QuiTextViewerFieldModule,
    TranslatePipe,
  ],
  templateUrl: './page-02b-example.component.html',
})
export class Page02bExampleComponent {
  protected readonly myForm = new Page02bForm();
  protected readonly back = backItem;
  /**
   * Plain strings for the template to read; the entries are distinct, which matters if they are
   * used as a tracking key.
   */
  protected readonly consents = ['consent-1', 'consent-2'];
}
