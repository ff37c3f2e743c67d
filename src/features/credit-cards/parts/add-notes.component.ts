/*
 * Shows a transaction's note as a button and swaps it for a text area on a tap. `edit` copies the
 * stored note into the field, `save` hands the field's text to `CardNotesFacade`, and cancelling
 * only closes the editor. The field holds no more than the draft, while `note` is what the facade
 * has.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  effect,
  inject,
  input,
  linkedSignal,
  untracked,
} from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { switchMap } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextareaFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextareaFieldModule } from '#kit/forms/textarea-field/textarea-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { CardNotesFacade } from '../card-notes.facade';

/** The note on a transaction, which a tap opens for editing. Without an id it would be a note on all that have none. */
@Component({
  selector: 'app-add-notes',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiIconsModule, QuiTextareaFieldModule, TranslatePipe],
  template: `
    @if (isEditing()) {
      <qui-textarea-field autocapitalize="sentences" data-test="cc-note-field" [model]="field">
        <ng-template #afterLabel
          ><bdi dir="ltr">{{ field.value.length }}/{{ maxLength() }}</bdi></ng-template
        >
      </qui-textarea-field>
      <p>{{ hint() | translate }}</p>
      <div class="buttons">
        <qui-button type="compact" [text]="'common.buttons.cancel' | translate" (execute)="isEditing.set(false)" />
        <qui-button
          class="isActive"
          type="compact"
          data-test="cc-note-done"
          [disabled]="!field.getValid()"
          [text]="'common.buttons.done' | translate"
          (execute)="save()"
        />
      </div>
    } @else if (itemId()) {
      <button type="button" class="note" data-test="cc-note" (click)="edit()">
        <qui-icon icon="pencil" />
        <bdi>{{ note() || ('private.accounts.notes.add' | translate) }}</bdi>
      </button>
    }
  `,
  styleUrl: './add-notes.component.scss',
})
export class AddNotesComponent {
  private readonly facade = inject(CardNotesFacade);
  private readonly translate = inject(TranslateService);

  readonly card = input.required<Card>();
  readonly itemId = input.required<string | undefined>();
  /**
   * Sets both the validator and the counter above the field: with 75, a note of 12 characters
   * shows 12/75.
   */
  readonly maxLength = input(75);
  readonly label = input('private.accounts.notes.label');
  readonly hint = input('private.accounts.notes.subtitle');

  /** The editor closes for another transaction, which must not get this one's note. */
  protected readonly isEditing = linkedSignal({ source: this.itemId, computation: () => false });
  protected readonly note = computed(() => this.facade.noteOn(this.card(), this.itemId()));
  /**
   * The label follows its input as well as the language: a new key makes `switchMap` drop the old
   * key's stream, and `stream` emits again when the language changes.
   */
  protected readonly field = new QuiTextareaFieldModel({
    label: toObservable(this.label).pipe(switchMap((key) => this.translate.stream(key))),
    placeholder: translated('private.accounts.typeHereYourNotes'),
  });

  constructor() {
    // The field is made by hand and not by Angular, so it has to be disposed of together with the
    // component.
    inject(DestroyRef).onDestroy(() => this.field.dispose());
    // `maxLength` is an input, which is not yet bound when the constructor runs and may change
    // later, so the validator is set in an effect.
    effect(() => {
      const validators = [QuiValidators.maxLength(this.maxLength())];
      // Signals that `setValidators` might read stay out of the effect's dependencies. `maxLength`
      // alone reruns it.
      untracked(() => this.field.setValidators(validators));
    });
  }

  protected edit(): void {
    // Filled anew on opening, which also throws away a draft left behind by a cancelled edit.
    this.field.value = this.note();
    this.isEditing.set(true);
  }

  protected save(): void {
    // Done is disabled while the field is invalid, so a note that is too long does not get here
    // from the button.
    this.facade.save(this.card(), this.itemId(), this.field.value);
    this.isEditing.set(false);
  }
}
