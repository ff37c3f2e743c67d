import { Clipboard } from '@angular/cdk/clipboard';
import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiNotificationLevel } from '#kit/overlays/notification/notification.types';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** For a field: puts a number on the clipboard, and says so. */
export function numberCopier(): (number: string) => void {
  const clipboard = inject(Clipboard);
  const notifications = inject(QuiNotificationService);
  const translate = inject(TranslateService);
  return (number) => {
    clipboard.copy(number);
    const title: string = translate.instant('public.somethingWentWrong.view.numberCopied');
    notifications.info({ title, level: QuiNotificationLevel.Trivial });
  };
}

/** An icon that copies a number. */
@Component({
  selector: 'app-copy-button',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, TranslatePipe],
  template: `<qui-icon
    icon="copy-doc"
    [label]="('components.copy' | translate) + ': ' + name()"
    (click)="copy(text())"
  />`,
  styles: `
    :host {
      --icon-size: 1.25rem;

      margin-inline-start: var(--space-2);
      color: var(--sea-700);
    }
  `,
})
export class CopyButtonComponent {
  protected readonly copy = numberCopier();

  readonly text = input.required<string>();
  /** What is copied, for a screen reader. */
  readonly name = input.required<string>();
}
