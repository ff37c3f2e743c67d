import { ChangeDetectionStrategy, Component, input, ViewEncapsulation } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';

import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiFieldControlDirective } from '../field/field-control.directive';
import { QuiFieldMessagesComponent } from '../messages/field-messages.component';
import { QuiTextFieldModel } from '../models/text-field.model';
import { QuiPublicFieldBase } from './public-field-base';

/** The user name of the login pages. It takes every character: what is wrong is for the checks to say. */
@Component({
  selector: 'qui-public-text-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiFieldControlDirective, QuiFieldMessagesComponent, QuiIconComponent, ReactiveFormsModule],
  host: { class: 'qui-public-text-field' },
  templateUrl: './public-text-field.component.html',
  styleUrls: ['../field/form-field.scss', './public-field.scss'],
})
export class QuiPublicTextFieldComponent extends QuiPublicFieldBase<QuiTextFieldModel> {
  readonly align = input<'left' | 'center' | 'right'>('left');
  readonly autocomplete = input('off');
  readonly showErrorIcon = input(false);
  readonly pattern = input<string>();
  /** A link inside the field. */
  readonly auxText = input<string>();
}

/** What a screen imports to place them. */
export const QuiPublicTextFieldModule = [QuiPublicTextFieldComponent] as const;
