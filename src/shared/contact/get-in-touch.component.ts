/*
 * Offers two buttons that each run a page action. The chat button goes to `LiveChatFacade`, the
 * call button to `CallBackFacade` with the `subject` of the screen. The call alone reports back,
 * through `callPromised`, so that the screen can confirm it; the chat carries on in the browser.
 */
import { ChangeDetectionStrategy, Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { pageAction } from '#shared/page/page-action';

import { CallBackFacade } from './call-back.facade';
import { LiveChatFacade } from './live-chat.facade';

/** The two ways to reach a person at the bank: a chat now, or a call later. Texts are keys. */
@Component({
  selector: 'app-get-in-touch',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, TranslatePipe],
  template: `
    <qui-button
      type="full"
      typeStyle="tertiary"
      leftIcon="bubble-fill"
      data-test="help-chat"
      [text]="chatText() | translate"
      (execute)="chat.run()"
    />
    <qui-button
      type="full"
      typeStyle="tertiary"
      leftIcon="phone-arrow-down"
      data-test="help-call"
      [text]="callText() | translate"
      (execute)="call.run()"
    />
  `,
  styles: ':host { display: grid; gap: var(--space-3); }',
})
export class GetInTouchComponent {
  private readonly callBackFacade = inject(CallBackFacade);
  private readonly liveChatFacade = inject(LiveChatFacade);

  /**
   * Sent to the bank as `moduleName`, so a new subject has to be added to the type in
   * `CallBackFacade.askForCall` too.
   */
  readonly subject = input.required<'COMPLAINTS' | 'FAQ'>();
  readonly chatText = input.required<string>();
  readonly callText = input.required<string>();
  /** The bank has taken the request for a call. */
  readonly callPromised = output();

  protected readonly chat = pageAction(() => this.liveChatFacade.openChat());
  /**
   * `subject` is read inside the function, because a required input throws when it is read while
   * the fields are being set up.
   */
  protected readonly call = pageAction(() => this.callBackFacade.askForCall(this.subject()), {
    next: () => this.callPromised.emit(),
  });
}
