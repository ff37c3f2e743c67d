/*
 * Holds one amount field for each kind of expense, with two decimals and no negative numbers.
 */
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { translated } from '#kit/forms/models/translated';

const expense = (key: string) =>
  new QuiNumberFieldModel({ label: translated(key), placeholder: '0', decimals: 2, minNumber: 0 });

/** An empty field counts as 0. */
export class MonthlyExpensesForm extends QuiFormModel {
  /**
   * The field names have to match expenseKinds, because totalOf looks the form's values up by
   * those names. A field under another name would be missing from the total.
   */
  readonly food = expense('private.monthlyExpenses.food');
  readonly housing = expense('private.monthlyExpenses.housing_or_service_charges');
  readonly domestic = expense('private.monthlyExpenses.domestic_workers');
  readonly education = expense('private.monthlyExpenses.education');
  readonly healthcare = expense('private.monthlyExpenses.healthcare');
  readonly transportation = expense('private.monthlyExpenses.transportation');
  readonly communications = expense('private.monthlyExpenses.communication');
  readonly insurance = expense('private.monthlyExpenses.insurance');
  readonly other = expense('private.monthlyExpenses.other');
  readonly nonbank = expense('private.monthlyExpenses.nonbank');

  constructor() {
    super();
    // Called here because the fields exist only after super() has returned.
    this.init();
  }
}
