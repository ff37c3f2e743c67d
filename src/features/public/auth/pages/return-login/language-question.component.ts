/*
 * Puts a question in front of the change of language: openLanguage opens the modal, and the
 * buttons in its template either confirm or just close it. Only the confirming button touches the
 * language service, so cancelling leaves the language as it was.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiLanguageService } from '#kit/services/language.service';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';

/** Asks before the app turns to the other language. */
@Component({
  selector: 'app-language-question',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericInfoModalComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-info-modal
      icon="language"
      [closeOnBackdropClicked]="true"
      [title]="'public.auth.language_modal.title' | translate"
      [subtitle]="'public.auth.language_modal.subtitle' | translate"
    >
      <ng-template #buttonsTemplate>
        <qui-button
          type="full"
          typeStyle="primary"
          [text]="'public.auth.language_modal.change_arabic' | translate"
          (execute)="doChangeLanguage()"
        />
        <qui-button
          type="full"
          typeStyle="secondary"
          [text]="'common.buttons.cancel' | translate"
          (execute)="modal().close()"
        />
      </ng-template>
    </app-generic-info-modal>
  `,
})
export class LanguageQuestionComponent {
  private readonly languages = inject(QuiLanguageService);
  /**
   * A required view child throws when it is read before the view exists, so openLanguage must not
   * be called until this component has been rendered.
   */
  protected readonly modal = viewChild.required(GenericInfoModalComponent);

  openLanguage(): void {
    this.modal().open();
  }

  protected doChangeLanguage(): void {
    this.modal().close();
    // Turns 'en' into 'ar' and every other code into 'en', so a code outside these two also ends
    // in English. The modal has been told to close by then.
    this.languages.currentLanguageCode = this.languages.currentLanguageCode === 'en' ? 'ar' : 'en';
  }
}
