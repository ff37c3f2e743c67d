/*
 * Holds the fields on salary, dependants and home, and changes their rules with the kind of
 * application. The constructor fills in a known salary, ties the form to the application's
 * aboutYou and then sets validators that depend on the certificate and the residency. Uploads are
 * judged as soon as they change, and their faults count in the form's validity. The class uses
 * inject, so it must be created in an injection context, such as a component's field initialiser.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { FileModel } from '#core/ui/file-model';
import type { QuiBaseFieldModel } from '#kit/forms/models/base-field.model';
import { QuiFileFieldModel } from '#kit/forms/models/file-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
import { hasWrongKind, isTooLarge } from '#shared/files/file-rules';
import { Wording } from '#shared/wording/wording';

import { RENTED_HOME } from '../application.types';
import { injectApplication } from '../inject-application';
import type { Words } from '../words';
import { aboveZero, amountField, choiceField } from './choice-field';

/**
 * The same limits feed the file picker, the checks and the error text, so a change here reaches
 * all three.
 */
const uploadRules = { allowedExtensions: ['pdf', 'jpg', 'jpeg', 'png'], maxFileSize: 2_100_000 };

/**
 * The accept text comes out as ".pdf, .jpg, .jpeg, .png". It only guides the picker, so faultOf
 * checks the chosen file again.
 */
const uploadField = (words: Words, label: string) =>
  new QuiFileFieldModel({
    label: translated(label),
    placeholder: translated(words.uploadFile),
    accept: uploadRules.allowedExtensions.map((extension) => `.${extension}`).join(', '),
  });

/** Salary and uploads count only with a certificate. A top-up needs the employer's letter too, and no rent. */
export class PfSalaryCertificateFormModel extends QuiFormModel {
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  private readonly facade = injectApplication();
  private readonly words = this.facade.words;

  readonly salary = amountField(this.words, this.words.salary);
  readonly salaryCertificate = uploadField(this.words, this.words.salaryCertificate);
  readonly commitmentLetter = uploadField(this.words, this.words.commitmentLetter);
  readonly numberOfDependents = new QuiNumberFieldModel({
    label: translated(this.words.dependantsField),
    placeholder: '0',
    defaultValue: 0,
    minNumber: 0,
    validators: [QuiValidators.required],
  });
  readonly typeOfResidency = choiceField(this.words, this.words.residency);
  readonly housingRent = amountField(this.words, 'private.personalFinance.commons.housing_rent');

  constructor() {
    super();
    const {
      application: { aboutYou, knownSalary, withSalary },
      isTopUp,
    } = this.facade;
    // Set ahead of init and keepIn, so both already find the known salary in the field.
    if (isTopUp) this.salary.value = knownSalary?.value;
    this.init();
    (this as PfSalaryCertificateFormModel).keepIn(aboutYou);
    // Without a certificate these fields are not on the page, so they get no validators here that
    // could hold the customer up unseen.
    if (withSalary) {
      this.salary.validators = aboveZero;
      this.salaryCertificate.validators = [QuiValidators.required];
      this.commitmentLetter.validators = isTopUp ? [QuiValidators.required] : [];
      this.follow(this.salaryCertificate, (file) => (this.salaryCertificate.customErrors = this.faultOf(file)));
      this.follow(this.commitmentLetter, (file) => (this.commitmentLetter.customErrors = this.faultOf(file)));
    }
    // Rent is required only while a rented home is chosen. Choosing another home empties the
    // validators again, or the hidden field would block the page.
    if (!isTopUp)
      this.follow(
        this.typeOfResidency,
        () => (this.housingRent.validators = this.isRented ? [QuiValidators.required] : []),
      );
  }

  get isRented(): boolean {
    return this.typeOfResidency.value === RENTED_HOME;
  }

  /**
   * A file can satisfy "required" and still be of the wrong type or size. The letter counts too
   * where it is optional: none is fine, a faulty one is not.
   */
  override getValid(): boolean {
    return super.getValid() && !this.salaryCertificate.hasCustomErrors() && !this.commitmentLetter.hasCustomErrors();
  }

  /**
   * Reacts once to the present value and then to each change, because a value set earlier sends no
   * new event to this subscription.
   */
  private follow<T>(field: QuiBaseFieldModel<T>, react: (value: T) => unknown): void {
    react(field.value);
    field.valueChange$.subscribe(react);
  }

  /**
   * Gives the first fault as translated text, or an empty string for none, which also clears an
   * earlier fault. The type goes before the size: an oversized text file is told only about its
   * type.
   */
  private faultOf(file: File | null): string {
    if (!file) return '';
    const upload = Object.assign(new FileModel('', file.size), { fileName: file.name });
    if (hasWrongKind(upload, uploadRules))
      return this.translate.instant('private.personalFinance.commons.wrong_file_type');
    const sizes = {
      fileSize: this.wording.fileSize(file.size),
      maxFileSize: this.wording.fileSize(uploadRules.maxFileSize),
    };
    return isTooLarge(upload, uploadRules) ? this.translate.instant('validators.errors.max_file_size', sizes) : '';
  }
}
