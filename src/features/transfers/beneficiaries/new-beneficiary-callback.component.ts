/*
 * Asks for an activation call, shows which number is being rung, and emits the beneficiary once it
 * has become active. Each answer to the request brings a waiting time, which goes into the `waits`
 * subject. From there it restarts two things: the countdown that holds back the button for another
 * call, and the watch for the activation. The request can only start in ngOnInit, because it reads
 * a required input.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  input,
  type OnInit,
  output,
} from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { startWith, Subject, switchMap, tap } from 'rxjs';

import { Beneficiary } from '#api/records/transfers/beneficiary';
import { countdown } from '#core/records/countdown';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { LinkPause } from '#shared/links/link-pause';
import { LoadingComponent } from '#shared/page/loading.component';
import { pageLoad } from '#shared/page/page-load';
import { calledNumber } from '#shared/second-factor/phone-number';
import { CountedPipe } from '#shared/wording/wording.pipes';

import { nameOrNumberOf } from '../beneficiary-facts';
import { BeneficiariesFacade } from './beneficiaries.facade';

/** Asks the bank to phone the customer as soon as it is shown, and waits until the beneficiary is active. */
@Component({
  selector: 'app-new-beneficiary-callback',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CountedPipe, LoadingComponent, QuiButtonModule, QuiIconsModule, TranslatePipe],
  template: `
    <app-loading failedText="private.transfers.callback.failed" [load]="call">
      <div class="sheet centred">
        <qui-icon class="qui-squared-icon" icon="phone-arrow-down" />
        <p>{{ 'private.transfers.callback.text' | translate: { name: name() } }}</p>
        <bdi dir="ltr" data-test="callback-number">{{ calledNumber() }}</bdi>
        @if (secondsLeft(); as seconds) {
          <p>{{ 'private.transfers.callback.wait' | counted: seconds }}</p>
        } @else {
          <qui-button type="full" [text]="'private.transfers.callback.again' | translate" (execute)="call.retry()" />
        }
      </div>
    </app-loading>
  `,
  styleUrl: '../sheet.scss',
  styles: 'bdi { font-size: var(--text-xl); font-weight: 500; }',
})
export class NewBeneficiaryCallbackComponent implements OnInit {
  private readonly destroyRef = inject(DestroyRef);
  private readonly facade = inject(BeneficiariesFacade);
  private readonly linkPause = inject(LinkPause);
  private readonly waits = new Subject<number>();

  readonly beneficiary = input.required<Beneficiary>();
  /** Brings the beneficiary as the bank has it now. */
  readonly activated = output<Beneficiary>();

  protected readonly name = computed(() => nameOrNumberOf(this.beneficiary()));
  /**
   * `call` is declared further down, which works because a computed runs only when it is first
   * read. Until the request is answered there is no value, and the number is looked up from
   * undefined.
   */
  protected readonly calledNumber = computed(() => calledNumber(this.call.value()?.mobileNumber));
  /**
   * A new waiting time drops the countdown that is still running. The template treats undefined
   * and 0 alike, as no wait left, and then offers the button.
   */
  protected readonly secondsLeft = toSignal(this.waits.pipe(switchMap((seconds) => countdown(seconds))));
  /**
   * Lazy, so that the first request is left to ngOnInit; reading the required input during
   * construction would throw. An answer without `reloadCallTime` counts as a wait of 0 seconds.
   */
  protected readonly call = pageLoad(
    () =>
      this.linkPause
        .during(this.facade.requestActivationCall(this.beneficiary()))
        .pipe(tap(({ reloadCallTime = 0 }) => this.waits.next(reloadCallTime))),
    { isLazy: true },
  );

  ngOnInit(): void {
    this.call.retry();
    // Every call gets the whole time again.
    this.waits
      .pipe(
        startWith(0),
        switchMap(() => this.facade.whenActive(this.beneficiary())),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe((beneficiary) => this.activated.emit(beneficiary));
  }
}
