/*
 * Draws one dialog from a single config object and reports what the customer does with it; closing
 * is left to whoever listens. QuiModalService binds the config and both outputs when it opens the
 * layer. The fade times go to the stylesheet as custom properties on the host.
 */
import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, computed, input, output, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiScrollRegionDirective } from '../../layout/scroll-region.directive';
import { QuiIconComponent } from '../../shell/icon/icon.component';
import { QuiDialogDirective } from '../dialog.directive';
import { QuiModalCloseIconPosition, QuiModalConfig, QuiModalSize } from './modal.types';

/** The dialog itself, with the ground behind it. */
@Component({
  selector: 'qui-modal',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiDialogDirective, QuiIconComponent, QuiScrollRegionDirective, TranslatePipe],
  host: {
    class: 'qui-modal',
    '[class]': 'config().customModalClass ?? ""',
    '[class.qui-modal--alt]': "config().iconClosePosition === 'left'",
    '[class.qui-modal--full-size]': "config().size === 'full'",
    '[class.qui-modal--scroll-content]': 'config().hasScrollModalContent',
    '[style.--fade-in.ms]': 'config().animations.fadeIn',
    '[style.--fade-out.ms]': 'config().animations.fadeOut',
  },
  templateUrl: './modal.component.html',
  styleUrl: './modal.component.scss',
})
export class QuiModalComponent {
  /**
   * Required, so it has no value until the binding is set and must not be read in the constructor.
   */
  readonly config = input.required<QuiModalConfig>();
  /** The customer closes the dialog. */
  readonly dismissed = output<void>();
  /**
   * The service passes this on to buttonClick$ of the handle and leaves the dialog open; the
   * caller decides whether to close it.
   */
  readonly buttonClick = output<void>();

  protected readonly hasCloseIcon = computed(
    () => this.config().iconClosePosition !== QuiModalCloseIconPosition.Hidden,
  );
  /**
   * The default size shares the class of the full one: 'default' gives "width-full", while '300'
   * gives "width-300".
   */
  protected readonly width = computed(() => {
    const { size } = this.config();
    return `width-${size === QuiModalSize.sizeDefault ? QuiModalSize.sizeFullView : size}`;
  });

  buttonClicked(): void {
    this.buttonClick.emit();
  }
}
