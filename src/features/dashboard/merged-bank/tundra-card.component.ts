import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiPanelModule } from '#kit/display/panel/panel.component';

/** Tells a customer of the merged bank what is still to be brought over. Its texts come translated. */
@Component({
  selector: 'app-tundra-card',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiPanelModule, TranslatePipe],
  template: `
    <qui-panel class="card" panelType="terciary" [header]="false">
      <div class="row">
        <div>
          <h4 aria-level="2">{{ title() }}</h4>
          <p>{{ description() }}</p>
        </div>
        @if (isWaiting()) {
          <span class="state">{{ rightTitle() }}</span>
        } @else {
          <button type="button" class="action" (click)="activate.emit()">
            {{ rightTitle() || ('private.dashboard.buttons.activate' | translate) }}
            @if (rightDescription(); as text) {
              <small>{{ text }}</small>
            }
          </button>
        }
      </div>
    </qui-panel>
  `,
  styleUrl: './tundra-card.component.scss',
})
export class TundraCardComponent {
  readonly title = input<string>();
  readonly description = input<string>();
  readonly rightTitle = input<string>();
  readonly rightDescription = input<string>();
  /** The customer can do nothing but wait: the right side tells only how things stand. */
  readonly isWaiting = input(false);

  readonly activate = output();
}
