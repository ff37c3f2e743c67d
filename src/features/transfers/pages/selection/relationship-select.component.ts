/*
 * Asks for the relationship to a beneficiary in a dropdown and hands the chosen code to the
 * parent. The choice stays in the field model until the button emits it; storing it and closing
 * the sheet are left to the parent.
 */
import { ChangeDetectionStrategy, Component, inject, input, output } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';

/**
 * Maps each code to the translation key of its text. The entries go to the dropdown in this order,
 * and the keys are the very codes that are emitted, so renaming one changes what is sent to the
 * bank.
 */
const relationships = {
  PF: 'private.transfers.relationshipSelect.list.PF',
  PR: 'private.transfers.relationshipSelect.list.PR',
  PE: 'private.transfers.relationshipSelect.list.PE',
  PC: 'private.transfers.relationshipSelect.list.PC',
  PW: 'private.transfers.relationshipSelect.list.PW',
  PL: 'private.transfers.relationshipSelect.list.PL',
  PA: 'private.transfers.relationshipSelect.list.PA',
  PB: 'private.transfers.relationshipSelect.list.PB',
  PG: 'private.transfers.relationshipSelect.list.PG',
  SS: 'private.transfers.relationshipSelect.list.SS',
  CC: 'private.transfers.relationshipSelect.list.CC',
  CT: 'private.transfers.relationshipSelect.list.CT',
  ST: 'private.transfers.relationshipSelect.list.ST',
  IE: 'private.transfers.relationshipSelect.list.IE',
  BI: 'private.transfers.relationshipSelect.list.BI',
  BT: 'private.transfers.relationshipSelect.list.BT',
  DN: 'private.transfers.relationshipSelect.list.DN',
  DG: 'private.transfers.relationshipSelect.list.DG',
  CM: 'private.transfers.relationshipSelect.list.CM',
} as const;

/** How the customer knows a beneficiary abroad. */
@Component({
  selector: 'app-relationship-select',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiDropdownFieldModule, TranslatePipe],
  template: `
    <div class="sheet">
      <p>{{ 'private.transfers.relationshipSelect.title' | translate: { name: beneficiaryName() } }}</p>
      <qui-dropdown-field data-test="relationship" [model]="relationship" />
      <qui-button
        type="full"
        typeStyle="primary"
        [text]="'common.buttons.next' | translate"
        [disabled]="!relationship.getValid()"
        (execute)="next.emit(relationship.value)"
      />
    </div>
  `,
  styleUrl: '../../sheet.scss',
})
export class RelationshipSelectComponent {
  /**
   * Must stay above the field model, whose initializer already uses it.
   */
  private readonly translate = inject(TranslateService);

  /**
   * Goes into the title as the translation's `name` parameter.
   */
  readonly beneficiaryName = input<string>();
  /** Brings the code. */
  readonly next = output<string | undefined>();

  /**
   * Label and placeholder are translated once, when the component is created, and don't follow a
   * later change of language. The field is required, so the button stays disabled until a code is
   * chosen.
   */
  protected readonly relationship = new QuiDropdownFieldModel<[string, string], string>({
    label: this.translate.instant('private.transfers.relationshipSelect.label'),
    emptyText: this.translate.instant('private.transfers.relationshipSelect.relationshipPlaceholder'),
    data: Object.entries(relationships),
    // An item is a pair of code and key. For the first one the text is the translation of the key
    // ending in `.PF`, and the value is `PF`.
    textGetter: ([, key]) => this.translate.instant(key),
    valueGetter: ([code]) => code,
    validators: [QuiValidators.required],
  });
}
