/*
 * Checks that LoginContinuationComponent keeps the page covered after it has sent the customer on,
 * and lets go when the session ends. The services around it are fakes: AfterLogin names the
 * dashboard at once, and the promise for the first page never settles, so nothing is loaded ahead.
 * The subscription handed to waitFor shows whether the page is still busy.
 */
import { inputBinding } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { TranslateService } from '@ngx-translate/core';
import { of, Subject, type Subscription } from 'rxjs';

import { ValidateLoginResponse } from '#api/records/public/login';
import { ActiveFlow } from '#core/flows/active-flow';
import { AFTER_FIRST_PAGE } from '#core/flows/after-first-page';
import { FlowManager } from '#core/flows/flow-manager';
import { ActionCover } from '#shared/page/action-cover';
import { LoginFacade } from '#shared/session/login.facade';

import { AfterLogin } from './after-login';
import { LoginContinuationComponent } from './login-continuation.component';

it('covers the page until the next one comes, and no longer than the session lasts', async () => {
  const onLogout = new Subject<void>();
  const sendEvent = vi.fn();
  const waitFor = vi.fn<(work: Subscription) => void>();
  TestBed.configureTestingModule({
    providers: [
      { provide: ActionCover, useValue: { hideNotices: () => undefined, waitFor } },
      { provide: ActiveFlow, useValue: { sendEvent } },
      { provide: AFTER_FIRST_PAGE, useValue: new Promise(() => undefined) },
      { provide: AfterLogin, useValue: { findWay: () => of('dashboard') } },
      { provide: FlowManager, useValue: { preloadFlows: async () => undefined } },
      { provide: LoginFacade, useValue: { endLeftSession: async () => undefined, onLogout } },
      { provide: TranslateService, useValue: {} },
    ],
  });
  const login = TestBed.createComponent(LoginContinuationComponent, { bindings: [inputBinding('kind', () => 'full')] });
  // With skipMFA the completion runs at once, and the code sheet is not needed.
  login.componentInstance.goOn(new ValidateLoginResponse({ skipMFA: true }));
  await vi.waitFor(() => expect(sendEvent).toHaveBeenCalledWith({ name: 'dashboard' }));
  // Polled, because the cover comes through a dynamic import and is handed the work only after
  // that.
  await vi.waitFor(() => expect(waitFor).toHaveBeenCalled());
  const [work] = waitFor.mock.calls[0];
  // The event is out, but findWay still holds its timer of 5000 ms for the next page. The logout
  // below cuts that short, so the work closes without waiting for the time to pass.
  expect(work.closed).toBe(false);
  onLogout.next();
  expect(work.closed).toBe(true);
});
