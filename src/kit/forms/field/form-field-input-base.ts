import { computed, contentChild, Directive, input, Signal, signal, TemplateRef } from '@angular/core';

import { QuiBaseFieldModel } from '../models/base-field.model';
import { QuiDoubleInputFieldModel } from '../models/described-field.model';
import { QuiFormFieldBase } from './base-field';

/**
 * Where the label stands: inside the box, from where it makes room for the text ("floating"), always above the text
 * ("default"), beside the value ("row"), or around the whole field, which is then one large label ("encompassed").
 */
export type QuiLabelType = 'floating' | 'default' | 'row' | 'encompassed';

type Slot = TemplateRef<unknown> | undefined;

/** A field that is drawn in the frame `qui-form-field-input-wrapper`. */
@Directive({
  host: {
    class: 'qui-component qui-form-field',
    '[class.hasPrevious]': '!!previous()',
    '[class.hasIcon]': '!!previousInside()',
    '[class.hasAfter]': '!!after()',
    '[class.hasNavigation]': '!!afterInside()',
    '[class.hasAfterLabel]': '!!afterLabel()',
    '[class.hasDetailsTop]': '!!detailsTop()',
    '[class.qui-form-field--filled]': "labelType() === 'encompassed'",
    '[class.qui-form-field--floating]': 'isFloating()',
    '[class.qui-form-field--row]': "labelType() === 'row'",
    '[class.qui-form-field--primary]': "type() === 'primary'",
    '[class.qui-form-field--secondary]': "type() === 'secondary'",
  },
})
export abstract class QuiFormFieldInputBase<
  M extends QuiBaseFieldModel = QuiBaseFieldModel,
> extends QuiFormFieldBase<M> {
  readonly labelType = input<QuiLabelType>('floating');
  readonly type = input<'primary' | 'secondary'>('primary');
  readonly showErrorIcon = input(true);

  // The slots: templates that stand directly inside the field's element, such as `<ng-template #afterInside>`.
  /** Before the field. */
  readonly previous = contentChild('previous', { read: TemplateRef, descendants: false });
  private readonly previousInsideSlot = contentChild('previousInside', { read: TemplateRef, descendants: false });
  /** Beside the label. */
  readonly afterLabel = contentChild('afterLabel', { read: TemplateRef, descendants: false });
  /** Above the messages. */
  readonly detailsTop = contentChild('detailsTop', { read: TemplateRef, descendants: false });
  private readonly afterInsideSlot = contentChild('afterInside', { read: TemplateRef, descendants: false });
  private readonly afterSlot = contentChild('after', { read: TemplateRef, descendants: false });

  /** Inside the box, before the text. */
  readonly previousInside = computed(() => this.previousInsideSlot() ?? this.getDefaultPreviousInside());
  /** Inside the box, after the text. */
  readonly afterInside = computed(() => this.afterInsideSlot() ?? this.getDefaultAfterInside());
  /** Behind the field. */
  readonly after = computed(() => this.afterSlot() ?? this.getDefaultAfter());

  private readonly refused = signal<{ message?: string; value?: unknown }>({});
  /** The key of a message that says why the field did not take an entry. It goes when the value changes. */
  readonly refusal = computed(() => {
    const { message, value } = this.refused();
    return message && value === this.model().value ? message : undefined;
  });

  readonly isFloating = computed(() => this.labelType() === 'floating');
  /** The label has made room: the text, or the placeholder while the customer is in the field, can be read. */
  readonly isFloatingAnimated = computed(() => this.isFloating() && (this.isFocused() || !this.isEmpty()));

  /** Puts the cursor into the field. */
  override focus(): void {
    this.host.querySelector<HTMLElement>('.qui-form-field__data')?.focus();
  }

  protected refuse(message: string | undefined): void {
    this.refused.set({ message, value: this.model().value });
  }

  /** What a field shows where the screen places nothing of its own. */
  protected getDefaultPreviousInside(): Slot {
    return undefined;
  }
  protected getDefaultAfterInside(): Slot {
    return undefined;
  }
  protected getDefaultAfter(): Slot {
    return undefined;
  }
}

/** Any field in the frame, whatever its model is. */
export type QuiFramedField = Omit<QuiFormFieldInputBase, 'model'> & { readonly model: Signal<QuiBaseFieldModel> };

/** A field with a "from" and a "to" input. A side without a label keeps its row, so that both boxes line up. */
@Directive({
  host: {
    '[class.hasEmptyLabel]': 'hasEmptyLabel()',
    '[class.hasEmptyLabelTo]': 'hasEmptyLabelTo()',
    '[class.hasEmptyDescription]': 'hasEmptyDescription()',
    '[class.hasEmptyDescriptionTo]': 'hasEmptyDescriptionTo()',
  },
})
export abstract class QuiRangeFieldBase<
  M extends QuiDoubleInputFieldModel = QuiDoubleInputFieldModel,
> extends QuiFormFieldInputBase<M> {
  readonly showTo = input(false);

  readonly hasEmptyLabel = computed(() => !this.model().label && !!this.model().labelTo);
  readonly hasEmptyLabelTo = computed(() => !!this.model().label && !this.model().labelTo);
  readonly hasEmptyDescription = computed(() => !this.model().description && !!this.model().descriptionTo);
  readonly hasEmptyDescriptionTo = computed(() => !!this.model().description && !this.model().descriptionTo);
}
