import {
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  computed,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { type Amount } from '#api/records/common/amount';
import { LabelPipe } from '#core/ui/label.pipe';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { covers } from '../money/money';
import { MoneyPipe } from '../wording/wording.pipes';
import { fundsOf, isCard, isSameSource, type PayingAccount, type PaymentSource } from './paying-account';
import { PaymentSourceComponent } from './payment-source.component';
import { SourceOptionComponent } from './source-option.component';

/** Shows what pays and lets the customer change it in a sheet: a tap marks, Done applies. Texts are keys or finished texts. */
@Component({
  selector: 'app-paying-account',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    LabelPipe,
    MoneyPipe,
    PaymentSourceComponent,
    QuiIconsModule,
    SourceOptionComponent,
    TranslatePipe,
  ],
  templateUrl: './paying-account.component.html',
  styleUrl: './paying-account.component.scss',
})
export class PayingAccountComponent {
  protected readonly sheet = viewChild.required(GenericHubContainerComponent);

  readonly model = input.required<PayingAccount>();
  /** What is to be paid. With it, a balance in that currency that is too low says so. */
  readonly amount = input<Amount | null>();
  /** Above the field and the sheet. */
  readonly label = input('components.payingAccount.label');
  /** The words for: nothing is chosen, nothing can be chosen, the balance is too low (a key, given `amount`). */
  readonly placeholder = input('components.payingAccount.choose');
  readonly noneText = input('components.payingAccount.none');
  readonly insufficientText = input('components.payingAccount.insufficient');
  /** A tap in the sheet chooses and closes, without waiting for Done. */
  readonly appliesOnTap = input(false, { transform: booleanAttribute });
  /** A tap in the sheet chooses and leaves it open, unless the balance is too low. */
  readonly checksOnTap = input(false, { transform: booleanAttribute });
  /** The same check, but the tap only marks. */
  readonly mustCover = input(false, { transform: booleanAttribute });
  /** What these checks ask for, where that is less than `amount`. */
  readonly leastAmount = input<Amount>();

  /** The `data-test` of the field, and that of each row in the sheet. */
  readonly fieldTest = input('pay-account');
  readonly optionTest = input((source: PaymentSource) => `${isCard(source) ? 'card' : 'account'}-${source.id}`);

  /** The customer has changed the source; the model has it already. */
  readonly chosen = output<PaymentSource>();
  /** With `checksOnTap` or `mustCover`: the tapped source can't pay, and nothing has changed. */
  readonly refused = output();

  protected readonly groups = computed(() =>
    [
      { title: 'components.payingAccount.accounts', sources: this.model().accounts() ?? [] },
      { title: 'components.payingAccount.cards', sources: this.model().cards() },
    ].filter(({ sources }) => sources.length > 0),
  );
  protected readonly marked = signal<PaymentSource | undefined>(undefined);
  protected readonly isSameSource = isSameSource;

  open(): void {
    if (this.sheet().isOpen()) return;
    this.marked.set(this.model().source());
    this.sheet().openHub();
  }

  protected mark(source: PaymentSource, tap: Event): void {
    if (
      (this.checksOnTap() || this.mustCover()) &&
      !covers(fundsOf(source), this.leastAmount() ?? this.amount() ?? 0)
    ) {
      tap.preventDefault();
      return this.refused.emit();
    }
    this.marked.set(source);
    if (this.appliesOnTap()) this.apply();
    else if (this.checksOnTap()) this.choose(source);
  }

  protected apply(): void {
    const marked = this.marked();
    this.sheet().closeHub();
    if (marked) this.choose(marked);
  }

  /** Across currencies only the bank can tell. */
  protected isTooLow(source: PaymentSource | undefined): boolean {
    const amount = this.amount();
    const funds = fundsOf(source);
    return !!amount?.value && funds?.currency === amount.currency && !covers(funds, amount);
  }

  private choose(source: PaymentSource): void {
    const isNew = !isSameSource(source, this.model().source());
    this.model().choose(source);
    if (isNew) this.chosen.emit(source);
  }
}
