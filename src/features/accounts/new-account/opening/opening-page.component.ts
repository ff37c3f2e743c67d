/*
 * Runs the opening for whichever kind of account places its fields inside. It loads the options at
 * the start, and on confirmation it subscribes to the opening that the parent passed in and
 * reports success to the flow. The parent owns the requests themselves; this page decides when
 * they run, shows that it is busy, and drops them when it is destroyed.
 */
import {
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  inject,
  input,
  type OnInit,
  output,
  signal,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { filter, finalize, type Observable, tap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import type { MfaCheckResult } from '#core/records/mfa.service';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiLoaderService } from '#kit/overlays/loader/loader.service';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { GenericSkeletonContainerComponent } from '#shared/containers/generic-skeleton-container.component';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import type { OpeningFormModel } from './opening-form.model';

/** The page on which an account is opened. Each kind of account places its fields inside. */
@Component({
  selector: 'app-opening-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AcceptTermsComponent,
    GenericSkeletonContainerComponent,
    MissingContentComponent,
    QuiButtonModule,
    QuiIconsModule,
    QuiMobileHeaderModule,
    QuiShellModule,
    TranslatePipe,
  ],
  providers: [BusyIndicatorService],
  templateUrl: './opening-page.component.html',
  styles: `
    .subtitle {
      color: var(--ink-600);
    }

    .fields {
      display: grid;
      gap: var(--space-4);
      margin-block: var(--space-6);
    }
  `,
})
export class OpeningPageComponent implements OnInit {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly destroyRef = inject(DestroyRef);
  private readonly loader = inject(QuiLoaderService);
  /**
   * Provided by this component, so every opening page has its own, shared with the components
   * inside it.
   */
  protected readonly busyIndicator = inject(BusyIndicatorService);

  /** The name of the flow, and of its texts. */
  readonly name = input.required<string>();
  readonly heading = input.required<string>();
  readonly subtitle = input.required<string>();
  /**
   * Handed over for good: this page disposes of it in the end, so the parent must not use it any
   * longer than the page lives.
   */
  readonly form = input.required<OpeningFormModel>();
  /** Loads what the fields offer. */
  readonly options = input.required<Observable<unknown>>();
  /** Opens the account as the form says. */
  readonly opening = input.required<Observable<MfaCheckResult>>();

  readonly back = output();

  /**
   * Tells of the options alone; a failed opening does not set it.
   */
  protected readonly hasFailed = signal(false);

  constructor() {
    // The form is read only when the page is destroyed. Read directly in the constructor, a
    // required input has no value yet and throws.
    this.destroyRef.onDestroy(() => this.form().dispose());
  }

  ngOnInit(): void {
    // The first moment at which the required inputs can be read.
    this.load();
  }

  /**
   * Can be called again after a failure, as it clears the old one and subscribes anew.
   */
  protected load(): void {
    this.hasFailed.set(false);
    this.busyIndicator.addBusyIndicator('options');
    // The options have to complete, for the indicator goes only on completion, on an error or when
    // the page is destroyed. On an error the failure is set first and the indicator removed after
    // it, so there is no moment with neither.
    this.options()
      .pipe(
        tap({ error: () => this.hasFailed.set(true) }),
        takeUntilDestroyed(this.destroyRef),
        finalize(() => this.busyIndicator.removeBusyIndicator('options')),
      )
      .subscribe();
  }

  /** Whoever gives up at the code finds the form as it was. */
  protected confirm(): void {
    // Reads the input at each confirmation, so a second try takes the opening that the parent
    // offers then. A result without isSuccessMfa is dropped, and the flow hears nothing of it.
    const opening = this.opening()
      .pipe(
        filter(({ isSuccessMfa }) => isSuccessMfa),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe(() => this.activeFlow.sendEvent({ name: FlowEvents.Success }));
    // Gets the subscription, which closes when the opening completes, fails or is dropped with the
    // page, so each of these ends the wait.
    this.loader.waitFor(opening);
  }
}
