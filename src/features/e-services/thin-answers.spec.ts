/*
 * Renders pages with answers that lack something and checks that one text shows and another
 * doesn't. A fee of 0 is still a price and has to give a total, whereas an answer without a fee
 * has to give the failure text.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import type { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { ActiveFlow } from '#core/flows/active-flow';
import { provideConnection } from '#core/http/provide-connection';
import { provideTestTexts } from '#kit/testing/test-texts';

import { EservicePelixManageViewComponent } from './pelix/pages/pelix-manage.component';
import { EServiceVeltraRegisterView } from './veltra/pages/veltra-register.component';

/**
 * Has no mark of a primary code, yet must be listed under the other codes and not count as empty.
 */
const codes = [{ accountNumber: '0001', qrId: '1' }];

/** Texts show as their keys. */
it.each<[string, Type<unknown>, unknown, string, string]>([
  ['codes without a primary one', EservicePelixManageViewComponent, codes, 'manage.others', 'manage.empty'],
  ['a token without a price', EServiceVeltraRegisterView, {}, 'register.failed', 'register.order'],
  ['a free token, without a word of VAT', EServiceVeltraRegisterView, { fee: 0 }, 'register.total', 'register.failed'],
])('%s', async (_case, page, answer, shown, absent) => {
  TestBed.configureTestingModule({
    providers: [
      provideConnection(),
      provideHttpClientTesting(),
      provideTestTexts(),
      { provide: ActiveFlow, useValue: {} },
    ],
  });
  const fixture = TestBed.createComponent(page);
  await fixture.whenStable();
  // match accepts any number of requests, even none. Those for accounts get an empty list, the
  // rest the answer of the case.
  TestBed.inject(HttpTestingController)
    .match(({ url }) => url.includes('/private/'))
    .forEach((request) => request.flush((request.request.url.includes('/accounts') ? [] : answer) as object));
  await fixture.whenStable();
  const text = (fixture.nativeElement as HTMLElement).textContent;
  // Keys are matched by their ending, as manage.others is part of the full key. A result of [true,
  // true] means that the unwanted text showed too.
  expect([text.includes(shown), text.includes(absent)]).toEqual([true, false]);
});
