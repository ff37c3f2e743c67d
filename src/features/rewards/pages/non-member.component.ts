/*
 * Explains the programme to a customer without a membership and opens the registration website in
 * the system browser. No flow event is sent, so the customer finds this page again on returning to
 * the app.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { SystemBrowserService } from '#native/browsers/system-browser.service';
import { PageComponent } from '#shared/page/page.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

/** Invites a customer who hasn't joined the programme. */
@Component({
  selector: 'app-non-member',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MissingContentComponent, PageComponent],
  template: `
    <app-page
      heading="private.muraRewards.common.title"
      nextText="private.muraRewards.nonMemberView.buttons.activate"
      (next)="register()"
    >
      <app-missing-content
        icon="gift"
        heading="private.muraRewards.nonMemberView.title"
        text="private.muraRewards.nonMemberView.subtitle"
      />
    </app-page>
  `,
})
export class NonMemberComponent {
  private readonly browser = inject(SystemBrowserService);
  private readonly translate = inject(TranslateService);

  /**
   * The address is a translated text, which lets each language lead to its own page. It is looked
   * up at the tap, in the language then in use.
   */
  protected register(): void {
    this.browser.open(this.translate.instant('private.muraRewards.common.registerWebsite')).subscribe();
  }
}
