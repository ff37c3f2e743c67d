/*
 * Keeps its content in templates and shows them through the modal service. `open` hands over the
 * templates with the settings of that moment and keeps the reference it gets back, which `close`
 * and the end of the component use to take the modal away.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  contentChild,
  DestroyRef,
  inject,
  input,
  type TemplateRef,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';

import type { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiLoaderFullComponent } from '#kit/overlays/loader/loader.components';
import { QuiModalService } from '#kit/overlays/modal/modal.service';
import { QuiModalCloseIconPosition, type QuiModalRef } from '#kit/overlays/modal/modal.types';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** A modal with an icon, a few words and the screen's buttons (`#buttonsTemplate`). Its texts come translated. */
@Component({
  selector: 'app-generic-info-modal',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiFormLayoutModule, QuiIconsModule, QuiLoaderFullComponent, QuiTextModule],
  host: { '[attr.title]': 'null' },
  templateUrl: './generic-info-modal.component.html',
  styleUrl: './generic-info-modal.component.scss',
})
export class GenericInfoModalComponent {
  private readonly modalService = inject(QuiModalService);

  /** Covers the modal while its work runs. */
  readonly busyIndicator = input<BusyIndicatorService>();
  readonly title = input<string>();
  readonly subtitle = input<string>();
  readonly icon = input('exclamationCircle');
  /** The mood of the icon: "success", "alert" or "logOut". */
  readonly iconType = input('success');
  /** Whether a tap beside the modal closes it. */
  readonly closeOnBackdropClicked = input(false);

  /**
   * Found by the name of its template variable; undefined when the screen places none.
   */
  protected readonly buttonsTemplate = contentChild<TemplateRef<void>>('buttonsTemplate');
  /**
   * Takes the place of `defaultIcon` when the screen provides one.
   */
  private readonly iconTemplate = contentChild<TemplateRef<void>>('iconTemplate');
  private readonly defaultIcon = viewChild.required<TemplateRef<void>>('defaultIcon');
  /**
   * Being required, it throws when read before the view exists, so `open` cannot be called while
   * the screen is still being constructed.
   */
  private readonly content = viewChild.required<TemplateRef<void>>('content');
  private modal?: QuiModalRef;

  constructor() {
    // The reference goes away with this component, so nothing here could close the modal later.
    inject(DestroyRef).onDestroy(() => this.close());
  }

  open(): QuiModalRef {
    // Only one reference is kept. A second `open` has to close the earlier modal before its
    // reference is overwritten.
    this.close();
    // The inputs are read once here: changing `closeOnBackdropClicked` later takes effect at the
    // next `open`.
    this.modal = this.modalService.open({
      title: '',
      template: this.content(),
      actionsTemplateRef: this.iconTemplate() ?? this.defaultIcon(),
      iconClosePosition: QuiModalCloseIconPosition.Hidden,
      closeOnBackdropClicked: this.closeOnBackdropClicked(),
    });
    return this.modal;
  }

  close(): void {
    // Does nothing before the first `open`. The reference stays after closing, so the modal's own
    // `close` may be called more than once.
    this.modal?.close();
  }
}
