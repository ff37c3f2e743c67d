import { ChangeDetectionStrategy, Component, computed, DestroyRef, effect, inject, untracked } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { finalize } from 'rxjs';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { CardSummaryComponent } from '#shared/cards/card-summary.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { privateActivateDebitCard } from '../../debit-cards.flow-names';
import { cardLimitMenuOptions } from '../../debit-cards.options';
import { DebitCardFacade } from '../debit-card.facade';
import { CardLimitFormModel } from './card-limit-form.model';

const { CardLimit } = MenuOptionIds.Accounts.Cards;
const next = privateActivateDebitCard.steps.success;

/** How much a debit card may spend in a day, in shops and online. */
@Component({
  selector: 'app-card-limit',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CardSummaryComponent,
    PageComponent,
    QuiButtonModule,
    QuiCheckboxFieldModule,
    QuiFormModule,
    QuiNumberFieldModule,
    TranslatePipe,
  ],
  templateUrl: './card-limit.component.html',
  styles: `
    section {
      display: grid;
      gap: var(--space-3);
      padding: var(--space-4);
      border-radius: var(--radius-l);
      background: var(--sand-0);
      box-shadow: var(--shadow-1);
    }
    p {
      color: var(--ink-600);
      font-size: var(--text-s);
    }
  `,
})
export class CardLimitComponent {
  private readonly facade = inject(DebitCardFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);

  protected readonly options = CardLimit;
  protected readonly card = this.facade.selectedCard;
  protected readonly form = new CardLimitFormModel(this.card);
  private readonly isOnline = computed(() => !!this.facade.selectedCard?.ecommerceStatus);
  private readonly hasOnlineLimit = computed(() => this.isOnline() && this.form.eCommerceLimit.value);
  protected readonly canSaveOnlineLimit = computed(
    () => this.hasOnlineLimit() && this.form.posECommerceLimit.getValid(),
  );

  protected readonly saveLimit = pageAction(
    () => this.facade.updateDebitCardLimit(this.form.spendingLimit.value ?? 0),
    { next },
  );
  protected readonly saveOnlineLimit = pageAction(
    () => this.facade.updateECommerceLimit(this.form.posECommerceLimit.value ?? 0),
    { next },
  );
  // However it ends, the switch shows what holds.
  private readonly switchOnline = pageAction((isOn: boolean) =>
    this.facade.postEcommerceStatus(isOn).pipe(finalize(() => this.form.eCommerce.setValueNoEmit(this.isOnline()))),
  );

  constructor() {
    const { eCommerce, eCommerceLimit, posECommerceLimit, spendingLimit } = this.form;
    inject(DestroyRef).onDestroy(() => this.form.dispose());
    eCommerce.valueChange$
      .pipe(takeUntilDestroyed())
      .subscribe((isOn) => isOn !== this.isOnline() && this.switchOnline.run(isOn));
    for (const field of [spendingLimit, posECommerceLimit]) {
      field.valueChange$.pipe(takeUntilDestroyed()).subscribe(() => field.showErrorsInView());
    }
    effect(() => {
      const [isOnline, hasLimit] = [this.isOnline(), this.hasOnlineLimit()];
      untracked(() => {
        eCommerceLimit.disabled = !isOnline;
        posECommerceLimit.disabled = !hasLimit;
      });
    });
  }

  protected isOn(id: string): boolean {
    return this.menuOptions.getEnabledFeatures(cardLimitMenuOptions, id);
  }
}
