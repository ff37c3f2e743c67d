/*
 * Shows a cog icon that opens the configuration panel in a modal. A click hands the template to
 * the modal service and keeps the reference it returns, through which the panel's close event
 * shuts the modal again. The panel sits in a defer block inside that template, so it is not
 * rendered before the modal is.
 */
import { ChangeDetectionStrategy, Component, inject, type TemplateRef, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiModalService } from '#kit/overlays/modal/modal.service';
import type { QuiModalRef } from '#kit/overlays/modal/modal.types';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { ConfigurationComponent } from '../configuration/configuration.component';

/** Opens the panel for testers, in builds that have one. */
@Component({
  selector: 'app-configuration-button',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ConfigurationComponent, QuiIconsModule, TranslatePipe],
  template: `
    <qui-icon icon="cog" [label]="'public.auth.configuration' | translate" (click)="openConfig()" />
    <ng-template #modalConfig>
      @defer (on immediate) {
        <app-configuration (close)="closeConfig()" />
      }
    </ng-template>
  `,
})
export class ConfigurationButtonComponent {
  private readonly modals = inject(QuiModalService);
  /**
   * A required query throws when read before the view exists. openConfig reads it on a click, when
   * the template is there.
   */
  private readonly modalConfig = viewChild.required<TemplateRef<void>>('modalConfig');
  private modal?: QuiModalRef;

  protected openConfig(): void {
    this.modal = this.modals.open({ template: this.modalConfig(), hasScrollModalContent: true });
  }
  protected closeConfig(): void {
    // Does nothing if no modal was opened before.
    this.modal?.close();
  }
}
