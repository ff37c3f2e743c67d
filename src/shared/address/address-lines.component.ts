import { ChangeDetectionStrategy, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { QuiButtonModule } from '#kit/display/button/button.component';

/** The three lines of a delivery address. */
export function addressParts({
  streetName,
  neighborhood,
  buildingNumber,
  city,
  postalCode,
}: Partial<DeliveryAddress> = {}) {
  return [[streetName], [neighborhood, buildingNumber], [city, postalCode]];
}

/** Where papers are sent, for the inside of a choice panel, with the button that changes it. */
@Component({
  selector: 'app-address-lines',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, TranslatePipe],
  template: `
    <div data-test="address">
      @for (line of lines(); track $index) {
        <div>
          <bdi>{{ line }}</bdi>
        </div>
      }
    </div>
    <qui-button
      type="compact"
      leftIcon="pencil"
      data-test="edit-address"
      [text]="'common.buttons.edit' | translate"
      (execute)="edit.emit()"
    />
  `,
  styles: ':host { display: contents; }',
})
export class AddressLinesComponent {
  /** The parts of each line; those that are missing are left out. */
  readonly parts = input.required<readonly (readonly (string | undefined)[])[]>();

  readonly edit = output();

  protected readonly lines = computed(() =>
    this.parts()
      .map((line) => line.filter(Boolean).join(', '))
      .filter(Boolean),
  );
}
