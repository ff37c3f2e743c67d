import { ChangeDetectionStrategy, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';

import { joinLines } from './address-parts';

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

  protected readonly lines = computed(() => joinLines(this.parts()));
}
