/*
 * Renders a link that switches the language at once, without a question. The component keeps no
 * state of its own: each click reads the current code from the language service and writes the
 * other one back.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiLanguageService } from '#kit/services/language.service';

/** Turns the app to the other language, which it names in that language. */
@Component({
  selector: 'app-switch-language',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiTextModule, TranslatePipe],
  template: `<qui-text type="link" (click)="changeLanguage()">{{ 'public.main.language' | translate }}</qui-text>`,
  styles: `
    :host {
      font-family: 'Rubik Language Name', var(--font);
    }
  `,
})
export class SwitchLanguageComponent {
  private readonly languages = inject(QuiLanguageService);

  protected changeLanguage(): void {
    // From 'en' the click leads to 'ar', and from any other code to 'en', so two clicks starting
    // at 'en' return to it.
    this.languages.currentLanguageCode = this.languages.currentLanguageCode === 'en' ? 'ar' : 'en';
  }
}
