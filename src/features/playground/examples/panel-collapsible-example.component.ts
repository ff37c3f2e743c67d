/*
 * Supplies the data for a page of collapsible panels: form fields grouped by country, and label
 * and value rows for drivers and persons. Two small helpers build the rows from a short name, so
 * that the translation keys follow one pattern. The form is created once per component, and the
 * country entries point to its field models.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { ViewerRow, ViewerRowsComponent } from '../parts/viewer-rows.component';
import { CollapsibleForm } from './panel-collapsible-example.model';

/**
 * Builds a row from the short name: 'sponsor' gives the label 'playground.collapse.sponsor' and
 * the value 'playground.collapse.sponsor-value'. A second argument replaces the value as it
 * stands, whether it is a key or plain digits.
 */
const driver = (label: string, value = `playground.collapse.${label}-value`): ViewerRow => ({
  label: `playground.collapse.${label}`,
  value,
});
/**
 * Works like driver, but with the keys under playground.viewer.
 */
const person = (label: string, value = `playground.viewer.${label}-value`): ViewerRow => ({
  label: `playground.viewer.${label}`,
  value,
});

@Component({
  selector: 'app-panel-collapsible-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    QuiDropdownFieldModule,
    QuiFormLayoutModule,
    QuiIconsModule,
    QuiPanelModule,
    QuiSeparatorModule,
    QuiTextFieldModule,
    QuiTextModule,
    TranslatePipe,
    ViewerRowsComponent,
  ],
  templateUrl: './panel-collapsible-example.component.html',
})
export class PanelCollapsibleExampleComponent {
  protected readonly myForm = new CollapsibleForm();
  /**
   * Each driver panel has its own signal, so one can be opened while the other stays collapsed.
   * Both start collapsed.
   */
  protected readonly isCollapsedDriver1 = signal(true);
  protected readonly isCollapsedDriver2 = signal(true);
  /**
   * Must come after myForm, whose fields it reads during construction. It pairs each country with
   * its own account and tax models.
   */
  protected readonly countries = [
    { title: 'country-1', account: this.myForm.dropdownField, tax: this.myForm.textField },
    { title: 'country-2', account: this.myForm.dropdownField2, tax: this.myForm.textField2 },
  ];
  /**
   * The dates row adds custom to a built row; as const keeps the type at the literal 'text', which
   * would otherwise widen to string.
   */
  protected readonly driverRows = [
    driver('sponsor'),
    driver('sponsor-birth'),
    driver('national-id', '1234567890'),
    driver('country', 'playground.collapse.turkey'),
    { ...driver('dates'), custom: 'text' as const },
    driver('siebel', '12345678'),
  ];
  protected readonly personRows = [
    person('first-name'),
    person('family-name'),
    person('gender', 'playground.viewer.male'),
    person('birth'),
  ];
  /**
   * The type annotation keeps the custom values literal here, so no as const is needed. Two rows
   * share a label, so the label alone does not identify a row.
   */
  protected readonly customRows: ViewerRow[] = [
    { label: 'playground.collapse.custom-text', value: 'playground.viewer.notes-value', custom: 'text' },
    { label: 'playground.collapse.custom-icon', value: 'playground.viewer.notes-value', custom: 'icon' },
    { label: 'playground.collapse.custom-icon', value: 'playground.viewer.account-name-value', custom: 'icon' },
  ];
}
