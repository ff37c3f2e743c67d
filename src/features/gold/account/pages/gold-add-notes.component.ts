/*
 * Lets the customer write or change a note and hands the trimmed text to the parent. The parent
 * calls open() with the present note, saves what is emitted, and calls close() when that has
 * worked. This component stores nothing itself.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, output, viewChild } from '@angular/core';

import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextareaFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextareaFieldModule } from '#kit/forms/textarea-field/textarea-field.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

/** The sheet in which a note is written. It stays open after Done, so that a failed save loses nothing. */
@Component({
  selector: 'app-gold-add-notes',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiTextareaFieldModule],
  template: `
    <app-generic-hub-container
      top="44px"
      heading="private.creditCardInstallment.common.notes"
      headerContentRight="common.buttons.save"
      [isValid]="notesField.getValid()"
      (next)="submit()"
    >
      @if (sheet().isOpen()) {
        <qui-textarea-field [model]="notesField">
          <ng-template #afterLabel>
            @if (notesField.value.length; as length) {
              <bdi dir="ltr">{{ length }}/{{ longestNote }}</bdi>
            }
          </ng-template>
        </qui-textarea-field>
      }
    </app-generic-hub-container>
  `,
})
export class GoldAddNotesComponent {
  protected readonly sheet = viewChild.required(GenericHubContainerComponent);

  /** The note, when the customer has tapped Done. */
  readonly closeGoldAddNotes = output<string>();

  /**
   * Sets both the validator's limit and the counter, as in 12/150. It must stand above notesField,
   * whose initializer reads it.
   */
  protected readonly longestNote = 150;
  protected readonly notesField = new QuiTextareaFieldModel({
    label: translated('private.creditCardInstallment.notes.subtitle'),
    validators: [QuiValidators.maxLength(this.longestNote)],
  });

  constructor() {
    // The model is created by hand with 'new', so its disposal has to be tied to the component's
    // end here.
    inject(DestroyRef).onDestroy(() => this.notesField.dispose());
  }

  open(note: string | undefined): void {
    // Replaces whatever was left from the last opening, so a draft can't slip into another
    // transaction's note.
    this.notesField.value = note ?? '';
    this.sheet().openHub();
  }

  close(): void {
    this.sheet().closeHub();
  }

  protected submit(): void {
    // Shows the errors before the check, so that a note that is too long doesn't just fail to save
    // without a word.
    this.notesField.showErrorsInView();
    // The limit applies before trimming, so outer spaces count towards the 150. A note of a few
    // spaces is emitted as an empty string.
    if (this.notesField.getValid()) this.closeGoldAddNotes.emit(this.notesField.value.trim());
  }
}
