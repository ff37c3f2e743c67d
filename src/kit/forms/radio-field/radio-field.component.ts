import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  contentChild,
  Directive,
  TemplateRef,
  ViewEncapsulation,
} from '@angular/core';

import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiBaseField } from '../field/base-field';
import { QuiLabelComponent } from '../field/label.component';
import { QuiErrorComponent } from '../messages/error.component';
import { QuiRadioFieldModel } from '../models/radio-field.model';
import { watchOptions } from '../select/watch-options';

/** What the radio group and the toggle have in common. */
@Directive()
export abstract class QuiRadioFieldBase extends QuiBaseField<QuiRadioFieldModel<unknown, unknown>> {
  protected readonly items = watchOptions(this.model);

  override focus(): void {
    const inputs = this.listInputs();
    (inputs.find(({ checked }) => checked) ?? inputs[0])?.focus();
  }

  protected abstract isChosen(item: unknown): boolean;

  protected resolveIsDisabledItem(item: unknown): boolean {
    return this.isDisabled() || this.model().resolveIsDisabled(item);
  }

  protected changeSelectedItem(item: unknown): void {
    this.model().value = this.model().resolveValue(item);
    // A listener may have chosen otherwise; the browser has already marked the tapped one.
    this.listInputs().forEach((input, index) => (input.checked = this.isChosen(this.items()[index])));
  }

  private listInputs(): HTMLInputElement[] {
    return Array.from(this.host.querySelectorAll('input'));
  }
}

/**
 * One of a few options that are all in view. The templates `#labelTemplate` and `#iconTemplate` draw an option's text
 * and its icon; both receive the option.
 */
@Component({
  selector: 'qui-radio-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiErrorComponent, QuiIconComponent, QuiLabelComponent],
  host: { class: 'qui-component qui-radio-field' },
  templateUrl: './radio-field.component.html',
  styleUrl: './radio-field.component.scss',
})
export class QuiRadioFieldComponent extends QuiRadioFieldBase {
  protected readonly labelTemplate = contentChild('labelTemplate', { read: TemplateRef, descendants: false });
  protected readonly iconTemplate = contentChild('iconTemplate', { read: TemplateRef, descendants: false });

  protected isChosen(item: unknown): boolean {
    return this.model().value === this.model().resolveValue(item);
  }
}

/** What a screen imports to place radio groups. */
export const QuiRadioFieldModule = [QuiRadioFieldComponent] as const;
