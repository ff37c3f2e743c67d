/*
 * Lets the customer edit the note of one transaction and stores it through the facade. The text
 * starts from transactionDescription4 of the record passed in, is checked by the form, and goes
 * back into that same record once the update has answered. The closed event then tells the parent
 * to put the editor away; Cancel emits it too, without storing anything.
 */
import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  inject,
  input,
  type OnInit,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { finalize } from 'rxjs';

import type { AccountTransaction } from '#api/records/accounts/transactions';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextareaFieldModel } from '#kit/forms/models/text-field.model';
import { QuiTextareaFieldComponent, QuiTextareaFieldModule } from '#kit/forms/textarea-field/textarea-field.component';
import { GenericHeaderWithTitleComponent } from '#shared/containers/generic-header-with-title.component';
import { LinkPause } from '#shared/links/link-pause';
import { AmountComponent } from '#shared/money/amount.component';

import { TransactionsFacade } from '../../../transactions.facade';
import { ShownAccount } from '../shown-account';

/**
 * Both the validator and the counter use this limit, so they can't drift apart. Three typed
 * characters show 3/75, and an empty field shows no counter because a length of 0 is falsy.
 */
const LONGEST_NOTE = 75;

/**
 * Calls inject() in a field, so it has to be created in an injection context, such as a field
 * initializer of the component.
 */
class TransactionNoteForm extends QuiFormModel {
  private readonly translate = inject(TranslateService);

  readonly details = new QuiTextareaFieldModel({
    id: 'details',
    label: this.translate.stream('private.accounts.notes'),
    placeholder: this.translate.stream('private.accounts.typeHereYourNotes'),
    defaultValue: '',
    validators: [QuiValidators.maxLength(LONGEST_NOTE), QuiValidators.noEmojis],
  });

  /**
   * The details field does not exist until super() has returned, so init() comes after it.
   */
  constructor() {
    super();
    this.init();
  }
}

/** The customer's own words for a transaction. */
@Component({
  selector: 'app-transaction-note',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, GenericHeaderWithTitleComponent, QuiTextareaFieldModule, TranslatePipe],
  template: `
    <app-generic-header-with-title
      [headerContentLeft]="'common.buttons.cancel' | translate"
      [headerTitle]="'private.accounts.notes' | translate"
      [headerContentRight]="'common.buttons.save' | translate"
      [isValid]="form.getValid() && !isSaving()"
      (back)="closed.emit()"
      (next)="saveCustomDetails()"
    />
    <div class="head">
      <app-amount class="amount" [amount]="transaction().amount" />
      <h2 class="title">{{ 'private.accounts.notes.subtitle' | translate }}</h2>
    </div>
    <qui-textarea-field [model]="form.details">
      <ng-template #afterLabel>
        @if (form.details.value.length; as length) {
          <bdi dir="ltr">{{ length }}/{{ longest }}</bdi>
        }
      </ng-template>
    </qui-textarea-field>
  `,
  styleUrl: '../details.scss',
})
export class TransactionNoteComponent implements OnInit {
  private readonly linkPause = inject(LinkPause);
  private readonly transactionsFacade = inject(TransactionsFacade);
  private readonly shownAccount = inject(ShownAccount);
  private readonly field = viewChild.required(QuiTextareaFieldComponent);

  readonly transaction = input.required<AccountTransaction>();
  readonly closed = output();

  protected readonly form = new TransactionNoteForm();
  protected readonly isSaving = signal(false);
  protected readonly longest = LONGEST_NOTE;

  /**
   * The form is created by hand, so its disposal is tied to the component here. The focus has to
   * wait for the first render, since the required view child can't be read before.
   */
  constructor() {
    inject(DestroyRef).onDestroy(() => this.form.dispose());
    afterNextRender(() => this.field().focus()); // the button that had the focus is gone
  }

  /**
   * A required input has no value yet in the constructor, hence the prefill here. A transaction
   * without a note starts with an empty string.
   */
  ngOnInit(): void {
    this.form.details.value = this.transaction().transactionDescription4 ?? '';
  }

  /** What was typed stays when it could not be stored. */
  protected saveCustomDetails(): void {
    this.form.showErrorsInView();
    // Keeps a second tap from sending the note again while the first request runs.
    if (this.isSaving() || !this.form.getValid()) return;
    // The limit is checked on the text as typed, before trimming. A note of spaces that passes the
    // form is sent as an empty string.
    const note = this.form.details.value.trim();
    this.isSaving.set(true);
    this.linkPause
      .during(this.transactionsFacade.updateCustomDescription(this.shownAccount.id, this.transaction(), note))
      .pipe(finalize(() => this.isSaving.set(false)))
      .subscribe(() => {
        // Changes the parent's own record, so opening the editor again on it starts from the
        // stored note. After an error this step is not reached, but finalize still frees the Save
        // button.
        this.transaction().transactionDescription4 = note;
        this.closed.emit();
      });
  }
}
