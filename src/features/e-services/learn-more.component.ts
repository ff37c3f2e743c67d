import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

/** A link that opens an explanation in a sheet. Its texts are keys. */
@Component({
  selector: 'app-e-service-learn-more',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiTextModule, TranslatePipe],
  template: `
    <qui-text type="link" (click)="learnMoreHub.openHub()">{{ link() | translate }}</qui-text>
    <app-generic-hub-container #learnMoreHub isReadOnly [heading]="heading()">
      <p>{{ text() | translate }}</p>
    </app-generic-hub-container>
  `,
})
export class LearnMoreComponent {
  readonly link = input.required<string>();
  readonly heading = input.required<string>();
  readonly text = input.required<string>();
}
