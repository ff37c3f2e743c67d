/*
 * Lists four previews and opens the one that is chosen. Two of them are steps of the flow and are
 * reached by an event, while the other two open on this page, one as a sheet and one as a modal.
 * The modal's reference is kept so that the template can close it again.
 */
import { ChangeDetectionStrategy, Component, inject, type TemplateRef, viewChild } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiModalService } from '#kit/overlays/modal/modal.service';
import { QuiModalCloseIconPosition, type QuiModalRef } from '#kit/overlays/modal/modal.types';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';

import { RememberMeComponent } from '../auth/remember-me.component';
import { SignUpSheetComponent } from '../auth/sign-up-sheet.component';
import { publicPreviews } from './previews.flow-names';

const { steps } = publicPreviews;

/**
 * The content of ng-template is not drawn with the page. It appears when open() hands it to the
 * modal service, with fixed sample values for the customer.
 */
@Component({
  selector: 'app-preview-list',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MenuListComponent, PageComponent, RememberMeComponent, SignUpSheetComponent],
  template: `
    <app-page heading="public.previews.title">
      <app-menu-list [options]="options" (chosen)="open($event)" />
    </app-page>
    <app-sign-up-sheet />
    <ng-template #rememberMeModal>
      <app-remember-me-component
        username="amal_01"
        firstName="AMAL"
        fullName="AMAL NASSER SALEM"
        (end)="modal?.close()"
      />
    </ng-template>
  `,
})
export class PreviewListComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly modals = inject(QuiModalService);
  private readonly rememberMeModal = viewChild.required<TemplateRef<void>>('rememberMeModal');
  private readonly signUpSheet = viewChild.required(SignUpSheetComponent);

  /**
   * Unset until the remember-me preview is opened for the first time, hence the ?. in the
   * template.
   */
  protected modal?: QuiModalRef;
  /**
   * Each id has to be a step of the flow or one of the two strings that open() checks for.
   */
  protected readonly options = [
    { id: steps.welcome, text: 'public.previews.welcome' },
    { id: 'signUp', text: 'public.previews.signUp' },
    { id: 'rememberMe', text: 'public.previews.rememberMe' },
    { id: steps.userError, text: 'public.previews.userError' },
  ];

  protected open(id: string): void {
    if (id === 'signUp') return this.signUpSheet().open();
    // Whatever is left is sent as the name of an event, so a new preview that opens on this page
    // needs its own branch before this line.
    if (id !== 'rememberMe') return this.activeFlow.sendEvent({ name: id });
    // The close icon is hidden, which leaves it to the end event of the component inside to close
    // the modal through this reference.
    this.modal = this.modals.open({
      template: this.rememberMeModal(),
      iconClosePosition: QuiModalCloseIconPosition.Hidden,
    });
  }
}
