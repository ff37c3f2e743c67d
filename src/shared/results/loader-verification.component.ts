import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { timer } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFooterModule } from '#kit/shell/footer.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

/** How long the customer looks at this page before the flow goes on. */
const SHOWN_MS = 3000;

/** A page between two steps, while something is checked; it moves its flow on by itself. Its texts come translated. */
@Component({
  selector: 'app-loader-verification',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiFooterModule, QuiMobileHeaderModule, QuiShellModule, QuiTextModule],
  templateUrl: './loader-verification.component.html',
  styleUrl: './loader-verification.component.scss',
})
export class LoaderVerificationComponent {
  /** The address of a picture. */
  readonly image = input<string>();
  readonly textTitle = input<string>();
  readonly textFooter = input<string>();
  readonly isBgGreen = input<boolean>();

  constructor() {
    const activeFlow = inject(ActiveFlow);
    timer(SHOWN_MS)
      .pipe(takeUntilDestroyed())
      .subscribe(() => activeFlow.sendEvent({ name: FlowEvents.Next }));
  }
}
