/*
 * Opens two kinds of modal, a default one and an error one, from buttons on the page. The content
 * of each modal is an ng-template in this component's own view, which the class finds by its
 * reference name and hands to the modal service. Opening the default modal also stores the
 * returned reference, which the button inside that modal uses to close it again.
 */
import { ChangeDetectionStrategy, Component, inject, TemplateRef, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiActionLayoutModule } from '#kit/layout/action-layout.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiModalService } from '#kit/overlays/modal/modal.service';
import { QuiModalRef } from '#kit/overlays/modal/modal.types';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/**
 * Template references tie the markup to the class: the names modalDefault and modalError must
 * equal the strings given to the view queries. The content inside an ng-template is not rendered
 * with the page, but its bindings still resolve against this component, which is why the log-in
 * button can reach modalDefaultRef.
 */
@Component({
  selector: 'app-modal-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    QuiActionLayoutModule,
    QuiButtonModule,
    QuiFormLayoutModule,
    QuiIconsModule,
    QuiSeparatorModule,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.modal.default-caption' | translate }}</qui-text>
    <qui-button typeStyle="secondary" (execute)="openDefaultModal()">
      {{ 'playground.modal.default' | translate }}
    </qui-button>
    <qui-separator type="empty" />
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.modal.error-caption' | translate }}</qui-text>
    <qui-button typeStyle="secondary" (execute)="openErrorModal()">
      {{ 'playground.modal.error' | translate }}
    </qui-button>

    <ng-template #modalDefault>
      <qui-form-layout layoutStyle="noPadding">
        <h3 class="qui-modal__title">{{ 'playground.modal.logged-out' | translate }}</h3>
        <h6 class="qui-modal__subtitle">{{ 'playground.modal.logged-out-text' | translate }}</h6>
        <qui-action-layout layoutStyle="noPadding">
          <ng-template #fullActionTemplate>
            <qui-button type="full" typeStyle="primary" (execute)="modalDefaultRef?.closeModalWithAnimation()">
              {{ 'playground.modal.log-in' | translate }}
            </qui-button>
          </ng-template>
        </qui-action-layout>
      </qui-form-layout>
    </ng-template>

    <ng-template #modalError>
      <div class="qui-modal__header"><qui-icon icon="exclamation-circle" /></div>
      <div class="qui-modal__body">
        <h3>{{ 'playground.modal.unpaid' | translate }}</h3>
        <h6>{{ 'playground.modal.unpaid-text' | translate }}</h6>
      </div>
      <div class="qui-modal__footer">
        <qui-button class="qui-button--error" type="full">{{ 'playground.modal.pay' | translate }}</qui-button>
        <qui-button type="full" typeStyle="tertiary">{{ 'playground.modal.cancel' | translate }}</qui-button>
      </div>
    </ng-template>
  `,
})
export class ModalExampleComponent {
  private readonly modals = inject(QuiModalService);
  /**
   * A required query throws when it is read before the view exists or when no element has the
   * name. It is read only in the click handlers here, by which time the view has been created.
   */
  private readonly modalDefault = viewChild.required<TemplateRef<unknown>>('modalDefault');
  private readonly modalError = viewChild.required<TemplateRef<unknown>>('modalError');
  /**
   * Stays undefined until the default modal is first opened, hence the optional call in the
   * template. Each opening replaces it, so it points to the latest default modal.
   */
  protected modalDefaultRef?: QuiModalRef;

  protected openDefaultModal(): void {
    // Keeps the reference because the content has no other handle on the modal that shows it.
    this.modalDefaultRef = this.modals.open({
      title: '',
      template: this.modalDefault(),
      closeOnBackdropClicked: true,
    });
  }

  protected openErrorModal(): void {
    // Unlike the default modal, this one turns off the service's header, since the template brings
    // its own header, body and footer blocks. The returned reference is not kept, as nothing in
    // the template reads it. The custom class selects the error look.
    this.modals.open({
      title: '',
      showHeader: false,
      template: this.modalError(),
      customModalClass: 'qui-modal--error',
      closeOnBackdropClicked: true,
    });
  }
}
