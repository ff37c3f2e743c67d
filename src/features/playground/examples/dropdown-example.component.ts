/*
 * Supplies the data for the dropdown examples: one dropdown field model with three options, and a
 * list of three methods for the template to read. The class has no handlers of its own, so it only
 * prepares values.
 */
import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiActionLayoutModule } from '#kit/layout/action-layout.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

import { sampleOptions, sampleText } from '../parts/sample-text';
import { SmallCardComponent } from '../parts/small-card.component';

@Component({
  selector: 'app-dropdown-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    NgTemplateOutlet,
    QuiActionLayoutModule,
    QuiDropdownFieldModule,
    QuiFormLayoutModule,
    QuiIconsModule,
    QuiPanelModule,
    QuiTextModule,
    SmallCardComponent,
    TranslatePipe,
  ],
  templateUrl: './dropdown-example.component.html',
})
export class DropdownExampleComponent {
  /**
   * sampleOptions yields a stream and not an array (the hub form pipes its result), so the options
   * reach the model through data as a stream. The model stands alone, outside a QuiFormModel, so
   * there is no init call for it here.
   */
  protected readonly dropdownField3 = new QuiDropdownFieldModel({
    label: sampleText('playground.dropdown.purpose'),
    emptyText: sampleText('playground.dropdown.empty'),
    data: sampleOptions(
      'playground.dropdown.purpose-1',
      'playground.dropdown.purpose-2',
      'playground.dropdown.purpose-3',
    ),
  });
  /**
   * hasCard is stated per entry and not derived from the name. An entry added without it would
   * still compile, but the property would then be undefined for that entry.
   */
  protected readonly methods = [
    { name: 'account', hasCard: false },
    { name: 'current', hasCard: false },
    { name: 'mastercard', hasCard: true },
  ];
}
