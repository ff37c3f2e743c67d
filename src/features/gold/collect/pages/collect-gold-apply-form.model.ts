/*
 * Defines the form in which a branch and a weight are chosen, both required. The branches aren't
 * known here, so the page sets them once they are loaded. The dropdown shows a branch by its name
 * and keeps its id as the value.
 */
import type { GoldBranch } from '#api/records/gold/collection';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { translated } from '#kit/forms/models/translated';
import { numberRule } from '#shared/forms/field-rule';

/**
 * In grams, and so also the smallest weight that the form accepts.
 */
const GRAMS_OF_A_BAR = 1000;

/**
 * 2000 passes, and 1500 fails because 500 remain. The check for more than zero is needed because 0
 * leaves no remainder either.
 */
const multiplesOfOneThousandValidator = numberRule(
  'multiplesOfOneThousandValidator',
  'private.collectGold.apply.mustBeMultipleOfMinimum',
  (grams) => grams > 0 && grams % GRAMS_OF_A_BAR === 0,
);

export class CollectGoldApplyFormModel extends QuiFormModel {
  readonly branch = new QuiDropdownFieldModel<GoldBranch, string>({
    label: translated('private.collectGold.apply.selectBranch'),
    emptyText: translated('private.collectGold.apply.selectBranch'),
    textGetter: ({ branchName = '' }) => branchName,
    valueGetter: ({ branchId = '' }) => branchId,
    validators: [QuiValidators.required],
  });
  readonly weight = new QuiNumberFieldModel({
    id: 'weight',
    label: translated('private.collectGold.apply.selectWeight'),
    description: translated('private.collectGold.apply.selectWeightLabel'),
    currency: translated('private.collectGold.apply.GGM'),
    validators: [QuiValidators.required, multiplesOfOneThousandValidator],
  });

  constructor() {
    super();
    // Field initialisers run right after super(), so both fields exist by now; the base
    // constructor would not find them yet.
    this.init();
  }
}
