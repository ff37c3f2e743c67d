import { Clipboard } from '@angular/cdk/clipboard';
import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiNotificationLevel } from '#kit/overlays/notification/notification.types';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** An icon that puts a number on the clipboard, and says so. */
@Component({
  selector: 'app-copy-button',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, TranslatePipe],
  template: `<qui-icon icon="copy-doc" [label]="('components.copy' | translate) + ': ' + name()" (click)="copy()" />`,
  styles: `
    :host {
      --icon-size: 1.25rem;

      margin-inline-start: var(--space-2);
      color: var(--sea-700);
    }
  `,
})
export class CopyButtonComponent {
  private readonly clipboard = inject(Clipboard);
  private readonly notifications = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);

  readonly text = input.required<string>();
  /** What is copied, for a screen reader. */
  readonly name = input.required<string>();

  protected copy(): void {
    this.clipboard.copy(this.text());
    const title: string = this.translate.instant('public.somethingWentWrong.view.numberCopied');
    this.notifications.info({ title, level: QuiNotificationLevel.Trivial });
  }
}
