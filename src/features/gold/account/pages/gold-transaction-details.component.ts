import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';

import { AccountTransaction } from '#api/records/accounts/transactions';
import { TransactionsFacade } from '#features/accounts/transactions.facade';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextareaFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextareaFieldModule } from '#kit/forms/textarea-field/textarea-field.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { pageAction } from '#shared/page/page-action';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { GoldAccountFacade } from '../../gold-account.facade';

/** One transaction of the gold account, with the customer's note. */
@Component({
  selector: 'app-gold-transaction-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, GenericHubContainerComponent, QuiButtonModule, QuiTextareaFieldModule, TranslatePipe],
  template: `
    <app-generic-hub-container
      #sheet
      top="44px"
      isReadOnly
      [heading]="transaction()?.transactionDescription ?? 'components.sheet_bar.title'"
    >
      <app-detail-rows plain [rows]="rows()" />
      <div class="qui-page--layout-action">
        <qui-button
          type="full"
          typeStyle="tertiary"
          leftIcon="pencil"
          data-test="gold-note"
          [text]="'private.goldAccount.goldTransactionDetails.button.addDetails' | translate"
          (execute)="editNote()"
        />
      </div>
    </app-generic-hub-container>
    <app-generic-hub-container
      #editor
      top="44px"
      heading="private.goldAccount.notes.title"
      headerContentRight="common.buttons.done"
      [isValid]="note.getValid()"
      (next)="save.run()"
    >
      @if (editor.isOpen()) {
        <qui-textarea-field [model]="note">
          <ng-template #afterLabel>
            @if (note.value.length; as length) {
              <bdi dir="ltr">{{ length }}/{{ longestNote }}</bdi>
            }
          </ng-template>
        </qui-textarea-field>
      }
    </app-generic-hub-container>
  `,
})
export class GoldTransactionDetailsComponent {
  private readonly gold = inject(GoldAccountFacade);
  private readonly transactionsFacade = inject(TransactionsFacade);
  private readonly wording = inject(Wording);
  private readonly sheet = viewChild.required<GenericHubContainerComponent>('sheet');
  private readonly editor = viewChild.required<GenericHubContainerComponent>('editor');

  /** The transaction with its new note, once the bank has stored it. */
  readonly noted = output<AccountTransaction>();

  protected readonly longestNote = 150;
  protected readonly note = new QuiTextareaFieldModel({
    label: translated('private.goldAccount.notes.subtitle'),
    validators: [QuiValidators.maxLength(this.longestNote)],
  });
  protected readonly transaction = signal<AccountTransaction | undefined>(undefined);
  protected readonly rows = computed((): DetailRow[] => {
    const { amount, balance, processingDate, transactionDescription4 } = this.transaction() ?? {};
    return [
      { label: 'private.sellGold.sellGoldReceipt.date', value: this.wording.date(processingDate) },
      { label: 'private.sellGold.sellGoldReceipt.weight', value: amount },
      { label: 'private.goldAccount.goldTransactionDetails.balance', value: balance },
      { label: 'private.goldAccount.notes.title', value: transactionDescription4, id: 'note' },
    ];
  });

  protected readonly save = pageAction(
    () => {
      const note = this.note.value.trim();
      const noted = new AccountTransaction({ ...this.transaction(), transactionDescription4: note });
      const id = this.gold.selectedGoldAccount?.id as number;
      return this.transactionsFacade.updateCustomDescription(id, noted, note).pipe(map(() => noted));
    },
    {
      next: (noted) => {
        this.transaction.set(noted);
        this.editor().closeHub();
        this.noted.emit(noted);
      },
    },
  );

  constructor() {
    inject(DestroyRef).onDestroy(() => this.note.dispose());
  }

  open(transaction: AccountTransaction): void {
    this.transaction.set(transaction);
    this.sheet().openHub();
  }

  protected editNote(): void {
    this.note.value = this.transaction()?.transactionDescription4 ?? '';
    this.editor().openHub();
  }
}
