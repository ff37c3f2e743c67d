/*
 * Collects result screens, empty states, modals and a footer, each started by a control on one
 * page. Signals decide what the template draws: one holds the chosen result look, one the kind of
 * missing content, one whether the interim page shows. The two full-screen pages are plain
 * elements fixed over the window, while the choice modal is a template handed to the modal
 * service. The info modal and the fast-login notice are opened through template references and
 * need no state here.
 */
import { ChangeDetectionStrategy, Component, inject, signal, type TemplateRef, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiModalService } from '#kit/overlays/modal/modal.service';
import type { QuiModalRef } from '#kit/overlays/modal/modal.types';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { ChipsComponent } from '#shared/pickers/chips.component';
import { FooterDashboardComponent } from '#shared/results/footer-dashboard.component';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';
import { GenericResultPageComponent, type ResultLook } from '#shared/results/generic-result-page.component';
import { LoaderVerificationComponent } from '#shared/results/loader-verification.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { ModalComponent } from '#shared/results/modal.component';
import { UnavailableInFastLoginComponent } from '#shared/results/unavailable-in-fast-login.component';

/** Result pages and the modals that features share. */
@Component({
  selector: 'app-shared-results-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ChipsComponent,
    FooterDashboardComponent,
    GenericInfoModalComponent,
    GenericResultPageComponent,
    LoaderVerificationComponent,
    MenuListComponent,
    MissingContentComponent,
    ModalComponent,
    QuiButtonModule,
    QuiSeparatorModule,
    QuiTextModule,
    TranslatePipe,
    UnavailableInFastLoginComponent,
  ],
  template: `
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.shared.result-page' | translate }}</qui-text>
    <app-menu-list testPrefix="result-look-" [options]="looks" (chosen)="page.set($event)" />
    <qui-separator type="empty" />
    <app-chips testPrefix="missing-" [chips]="missingKinds" [(selected)]="missing" />
    @if (missing() === 'failed') {
      <app-missing-content
        hasFailed
        heading="common.page.failed"
        actionText="common.retry"
        (action)="missing.set('empty')"
      />
    } @else {
      <app-missing-content icon="search" heading="common.error_message.no_matches_found" />
    }
    <qui-separator type="empty" />
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.shared.info-modal' | translate }}</qui-text>
    <qui-button
      type="full"
      typeStyle="secondary"
      [text]="'playground.shared.open' | translate"
      (execute)="info.open()"
    />
    <qui-separator type="empty" />
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.shared.choice-modal' | translate }}</qui-text>
    <qui-button
      type="full"
      typeStyle="secondary"
      [text]="'playground.shared.open' | translate"
      (execute)="openChoice()"
    />
    <qui-separator type="empty" />
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.shared.footer' | translate }}</qui-text>
    <app-footer-dashboard-component />

    <qui-separator type="empty" />
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.shared.interim' | translate }}</qui-text>
    <qui-button
      type="full"
      typeStyle="secondary"
      [text]="'playground.shared.open' | translate"
      (execute)="showInterimPage()"
    />
    <qui-separator type="empty" />
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.shared.fast-login' | translate }}</qui-text>
    <qui-button
      type="full"
      typeStyle="secondary"
      [text]="'playground.shared.open' | translate"
      (execute)="fastLogin.open()"
    />
    <app-unavailable-in-fast-login #fastLogin />

    @if (isInterimPageShown()) {
      <div class="app-shared-results-example__page">
        <app-loader-verification
          image="assets/images/lumen/lock-shield.svg"
          [isBgGreen]="true"
          [textFooter]="'playground.shared.interim-text' | translate"
          [textTitle]="'playground.shared.result-safe' | translate"
        />
      </div>
    }
    @if (page(); as icon) {
      <div class="app-shared-results-example__page">
        <app-generic-result-page
          [title]="'playground.shared.sent' | translate"
          [desc]="'playground.shared.sent-text' | translate"
          [iconType]="icon"
          [rows]="rows"
          actionText="playground.shared.share-receipt"
          (action)="page.set(undefined)"
          (done)="page.set(undefined)"
        />
      </div>
    }
    <app-generic-info-modal
      #info
      [title]="'playground.shared.card' | translate"
      [subtitle]="'playground.shared.card-text' | translate"
      icon="check-circle"
    >
      <ng-template #buttonsTemplate>
        <qui-button
          type="full"
          typeStyle="primary"
          [text]="'common.buttons.done' | translate"
          (execute)="info.close()"
        />
      </ng-template>
    </app-generic-info-modal>
    <ng-template #choice>
      <app-modal
        icon="exclamation-circle"
        [title]="'playground.shared.stop' | translate"
        [subtitle]="'playground.shared.stop-text' | translate"
        [actionButtonText]="'playground.shared.stop-card' | translate"
        [rejectButtonText]="'playground.shared.keep' | translate"
        [hasStyleError]="true"
        (action)="modal?.close()"
        (close)="modal?.close()"
      />
    </ng-template>
  `,
  styles: `
    .app-shared-results-example__page {
      position: fixed;
      inset: 0;
      z-index: 1;
    }
  `,
})
export class SharedResultsExampleComponent {
  private readonly modalService = inject(QuiModalService);
  /**
   * The template is not drawn where it stands; it waits until the modal service receives it. Being
   * a required query, it throws if read before the view exists, so it is read on a press and not
   * in the constructor.
   */
  private readonly choice = viewChild.required<TemplateRef<unknown>>('choice');

  /**
   * Doubles as the switch and the content of the result page: undefined hides it, any look shows
   * it with that look as the icon type. Picking the "pending" row sets "pending" and the page
   * covers the window; its action and done events both set undefined, which is the way back to the
   * list.
   */
  protected readonly page = signal<ResultLook | undefined>(undefined);
  /**
   * Each id is what the menu hands to the page signal, so it has to be a valid look, and the type
   * argument lets the compiler check that. Icon and text affect the menu row alone: "failure" has
   * the "times" icon in the menu, but the result page receives "failure".
   */
  protected readonly looks: MenuRow<ResultLook>[] = [
    { id: 'checkmark', icon: 'check', text: 'checkmark' },
    { id: 'pending', icon: 'hourglass', text: 'pending' },
    { id: 'failure', icon: 'times', text: 'failure', isDestructive: true },
    { id: 'lock', icon: 'lock', text: 'lock' },
  ];
  /**
   * The amount is given as finished text, so a change to it must include the separators and
   * decimals.
   */
  protected readonly rows = [
    { label: 'components.cardListHub.balance', value: { display: '1,000.00', currency: 'SAR' } },
  ];
  /**
   * Bound both ways to the chips, so a press on a chip writes here. "failed" draws the variant
   * with a retry button, and every other value falls to the search variant. Retrying sets "empty",
   * which switches the content and the selected chip together.
   */
  protected readonly missing = signal('empty');
  /**
   * The id serves as the text too: "empty" becomes { id: "empty", text: "empty" }. An id added
   * here without its own branch in the template would show the search variant.
   */
  protected readonly missingKinds = ['empty', 'failed'].map((id) => ({ id, text: id }));
  /**
   * Its page uses the same fixed position and layer as the result page. If both were shown, the
   * result page would lie on top, because it comes later in the template.
   */
  protected readonly isInterimPageShown = signal(false);
  /**
   * Unset until the choice modal is first opened, hence the optional calls in the template. It is
   * read in event handlers and not drawn, so a plain field is enough where a signal would
   * otherwise be needed for OnPush.
   */
  protected modal?: QuiModalRef;

  /** As long as the page waits before it moves its flow on. */
  protected showInterimPage(): void {
    // Drawn over everything else on the page, and its template has no control wired to close it,
    // so the timer below is what ends it.
    this.isInterimPageShown.set(true);
    // Hides the page 3000 ms after it was shown. Writing to a signal from the timer is what makes
    // this OnPush component draw again; a plain field changed here would not mark it for checking.
    setTimeout(() => this.isInterimPageShown.set(false), 3000);
  }

  /**
   * Keeps the reference that the service returns, because the buttons inside the template close
   * the modal through it. Both the stop and the keep button do nothing more than close, so no
   * answer is passed on.
   */
  protected openChoice(): void {
    // The service's own header is switched off since the modal component in the template brings
    // its own title, subtitle and icon. A press on the backdrop closes it as well, and that path
    // does not run the handlers in the template. The field then still holds the old reference
    // until the next opening replaces it.
    this.modal = this.modalService.open({
      title: '',
      showHeader: false,
      template: this.choice(),
      customModalClass: 'qui-modal--error',
      closeOnBackdropClicked: true,
    });
  }
}
