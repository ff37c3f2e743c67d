/*
 * Signs the application's documents while showing the progress, then counts down to the callback
 * choices. One stream, started in the constructor, drives the page: signing moves current, a short
 * pause follows, and the countdown fills secondsLeft. The template chooses its view from
 * secondsLeft, going from the progress bar through the clock to the callback. A failure in the
 * stream is reported and sent on as signingFailed.
 */
import { ChangeDetectionStrategy, Component, ErrorHandler, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { concat, endWith, ignoreElements, tap, timer } from 'rxjs';

import { FlowEvents } from '#core/flows/flow-events';
import { countdown } from '#core/records/countdown';
import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiProgressBarModule } from '#kit/shell/progress-bar.component';
import { LinkPause } from '#shared/links/link-pause';
import { PageComponent } from '#shared/page/page.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { Wording } from '#shared/wording/wording';

import { PfCallbackComponent } from '../../parts/callback.component';
import { ApplicationPage } from './application-page';

const SECONDS_BEFORE_FIRST_CALL = 24;
/** Lets the customer see the full bar. */
const PAUSE_MS = 500;

/** Signs the documents one by one, then waits for the bank's call. */
@Component({
  selector: 'app-pf-sign-documents',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    MissingContentComponent,
    PageComponent,
    PfCallbackComponent,
    QuiProgressBarModule,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <app-page [canGoBack]="false" [barTitle]="words.header">
      @if (secondsLeft() !== undefined) {
        <qui-text headerAction type="link" data-test="close" (click)="send(flowEvents.Cancel)">{{
          'common.buttons.close' | translate
        }}</qui-text>
      }
      @switch (secondsLeft()) {
        @case (undefined) {
          <app-missing-content
            icon="signature"
            heading="private.personalFinance.commons.signing_documents"
            [text]="
              current() > count
                ? 'private.personalFinance.top_up.commons.documents_signed'
                : current() + ' ' + ('private.personalFinance.top_up.commons.to' | translate) + ' ' + count
            "
          />
          <qui-progress-bar [progress]="(100 * current()) / count" />
        }
        @case (0) {
          <app-pf-callback
            firstCallback
            (callMeNow)="send(events.callRequested)"
            (verificationCompleted)="send(events.verified)"
            (viewDocuments)="send(events.viewDocuments)"
            (applyAgain)="applyAgain()"
          />
        }
        @default {
          <app-missing-content
            icon="check"
            heading="private.personalFinance.verification_callback.title"
            [text]="
              'private.personalFinance.verification_callback.subtitle' | translate: { type: words.kind | translate }
            "
          />
          <p class="clock">
            {{ 'private.personalFinance.top_up.commons.we_will_call_you_in' | translate
            }}<bdi class="app-page__figure" role="timer" dir="ltr">{{
              secondsLeft()?.toString()?.padStart(2, '0')
            }}</bdi>
            {{ wording.counted('private.personalFinance.top_up.commons.seconds', secondsLeft() ?? 0) }}
          </p>
        }
      }
    </app-page>
  `,
  styles: '.clock { display: grid; justify-items: center; font-variant-numeric: tabular-nums; }',
})
export class PfSignDocumentsComponent extends ApplicationPage {
  protected readonly flowEvents = FlowEvents;
  protected readonly wording = inject(Wording);
  protected readonly count = this.application.documents.length;
  /** The document that is being signed, counted from 1; beyond the last once all are. */
  protected readonly current = signal(1);
  /**
   * Doubles as the state of the page: undefined while signing, 0 when the callback part takes
   * over, and another number for the clock. The close link appears once it is defined, so the page
   * does not offer it during signing.
   */
  protected readonly secondsLeft = signal<number | undefined>(undefined);

  constructor() {
    super();
    // Fetched here because inject works during construction but not later, in the error callback
    // below.
    const errorHandler = inject(ErrorHandler);
    const linkPause = inject(LinkPause);
    // Somebody who comes back from customer care has waited already.
    const isSigned = this.application.documents.every(({ signed }) => signed);
    // Passes on nothing but completion or failure, so positions cannot be mistaken for seconds.
    // With 3 documents, a position of 1 sets current to 2, and the final 3 from endWith sets it to
    // 4, which is beyond count and switches the text to the signed message.
    const signing$ = linkPause.during(this.facade.signDocuments()).pipe(
      endWith(this.count),
      tap((position) => this.current.set(position + 1)),
      ignoreElements(),
    );
    // concat starts a part when the one before has completed, so a failed signing does not reach
    // the countdown. isSigned is read before the signing starts; read afterwards, it could cut the
    // 24 seconds to 0 for a customer who has only just signed. An empty list counts as signed,
    // since every is true for it.
    concat(signing$, timer(PAUSE_MS).pipe(ignoreElements()), countdown(isSigned ? 0 : SECONDS_BEFORE_FIRST_CALL))
      .pipe(takeUntilDestroyed())
      .subscribe({
        next: (seconds) => this.secondsLeft.set(seconds),
        error: (failure) => {
          errorHandler.handleError(failure);
          this.send(this.events.signingFailed);
        },
      });
  }

  protected applyAgain(): void {
    this.send(privateDashboard.landings.pfCalculatorHub);
  }
}
