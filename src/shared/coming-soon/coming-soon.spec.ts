/*
 * Puts the view and the sheet of the same feature into one test page and follows what reaches a
 * stubbed `ActiveFlow`. The test runs in two stages that share the `sendEvent` spy: first a tap on
 * the header of the page, then a tap in the opened sheet. The order matters, because the last
 * count holds for both stages together.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { ChangeDetectionStrategy, Component, viewChild } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { ActiveFlow } from '#core/flows/active-flow';
import { provideTestTexts } from '#kit/testing/test-texts';

import { ComingSoonHubComponent } from './coming-soon-hub.component';
import { ComingSoonViewComponent } from './coming-soon-view.component';

/**
 * Hosts both parts at once, so that one spy hears them both.
 */
@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ComingSoonHubComponent, ComingSoonViewComponent],
  template: `<app-coming-soon-view title="Lounges" subtitle="" /><app-coming-soon-hub />`,
})
class PageComponent {
  readonly hub = viewChild.required(ComingSoonHubComponent);
}

it('keeps the texts of its host, and tells the flow only as a page', async () => {
  const sendEvent = vi.fn();
  const providers = [provideTestTexts(), provideHttpClientTesting(), { provide: ActiveFlow, useValue: { sendEvent } }];
  TestBed.configureTestingModule({ providers });
  const fixture = TestBed.createComponent(PageComponent);
  await fixture.whenStable();
  const page: HTMLElement = fixture.nativeElement;
  expect(page.querySelector('app-coming-soon-message')?.textContent).toBe(
    'Lounges' + 'private.comingSoon.page.subtitle',
  );
  page.querySelector<HTMLElement>('qui-mobile-header qui-text')?.click();
  expect(sendEvent.mock.calls).toEqual([[{ name: 'back' }]]);

  fixture.componentInstance.hub().openHub();
  await fixture.whenStable();
  // The search starts at the document, since an open sheet need not lie inside the element of the
  // page.
  const sheet = document.querySelector('.qui-hub')!;
  expect(sheet.querySelector('qui-mobile-header')).toBeNull();
  sheet.querySelector<HTMLElement>('[role=button]')?.click();
  // The selector passes over a sheet inside `.qui-leaving`, so one that is still moving out counts
  // as closed.
  expect(document.querySelector('.qui-hub:not(.qui-leaving *)')).toBeNull();
  // Still the one `back` from the page header: the button of the sheet closed it without adding an
  // event.
  expect(sendEvent).toHaveBeenCalledOnce();
});
