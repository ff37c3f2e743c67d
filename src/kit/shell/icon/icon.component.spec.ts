/*
 * Checks how icons get from the registry onto the page, with the test itself answering the HTTP
 * requests. The host component draws two icons that follow one signal, so a change of name reaches
 * both. A test sets a name, waits for the fixture to settle, answers the request and looks at both
 * places.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { DomSanitizer } from '@angular/platform-browser';

import { QuiIconComponent } from './icon.component';
import { provideKitIcons, QuiIconRegistry } from './icon-registry';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconComponent],
  template: `<qui-icon [icon]="icon()" /><qui-icon [icon]="icon()" />`,
})
class TwoIconsComponent {
  readonly icon = signal('eye');
}

const svg = (id: string) => `<svg data-id="${id}"><path d="M0 0"/></svg>`;
const address = (file: string) => `assets/kern-icons/i-${file}.svg`;

describe('qui-icon', () => {
  const setUp = async () => {
    // The registry builds its own client on the injected backend, so the testing backend catches
    // its requests too.
    TestBed.configureTestingModule({
      providers: [provideHttpClientTesting(), provideKitIcons([{ name: 'visa', url: 'assets/images/visa.svg' }])],
    });
    const fixture = TestBed.createComponent(TwoIconsComponent);
    await fixture.whenStable();
    const element: HTMLElement = fixture.nativeElement;
    return {
      fixture,
      files: TestBed.inject(HttpTestingController),
      shown: () => [...element.querySelectorAll('svg')].map((icon) => icon.dataset['id']),
      hosts: () => [...element.querySelectorAll('qui-icon')],
    };
  };

  it('asks for one file and gives every place its own picture', async () => {
    const { files, shown, hosts } = await setUp();
    // expectOne fails on a second request, so the two icons must have shared this one.
    files.expectOne(address('eye')).flush(svg('eye'));
    expect(shown()).toEqual(['eye', 'eye']);
    // One element placed twice would end up in the second host only.
    expect(hosts()[0].firstChild).not.toBe(hosts()[1].firstChild);
  });

  it('shows the icon asked for last, however late the first file comes', async () => {
    const { fixture, files, shown, hosts } = await setUp();
    const slow = files.expectOne(address('eye'));
    fixture.componentInstance.icon.set('eyeSlash');
    await fixture.whenStable();
    files.expectOne(address('eye-slash')).flush(svg('eyeSlash'));
    // Once both icons have dropped the first request it is cancelled, and a cancelled request
    // cannot be flushed.
    if (!slow.cancelled) slow.flush(svg('eye'));

    expect(shown()).toEqual(['eyeSlash', 'eyeSlash']);
    expect(hosts()[0].className).toContain('qui-icon-eyeSlash');
    // The end of the name has to be matched, as qui-icon-eyeSlash itself begins with qui-icon-eye.
    expect(hosts()[0].className).not.toMatch(/qui-icon-eye( |$)/);
  });

  it('keeps what it shows after a failure, says why, and tries again the next time', async () => {
    const log = vi.spyOn(console, 'error').mockImplementation(() => undefined);
    const { fixture, files, shown } = await setUp();
    files.expectOne(address('eye')).flush(svg('eye'));

    const setIcon = async (name: string) => {
      fixture.componentInstance.icon.set(name);
      await fixture.whenStable();
    };
    await setIcon('nothing');
    expect(log).toHaveBeenCalledWith('Error retrieving icon: Unable to find icon with the name "nothing"');
    await setIcon('bell');
    files.expectOne(address('bell')).error(new ProgressEvent('offline'));
    expect(shown()).toEqual(['eye', 'eye']);
    // Setting bell while it is bell would not run the effect again, so another name comes between.
    // The eye is kept parsed and needs no request; the failed bell left nothing behind and is
    // fetched anew.
    await setIcon('eye');
    await setIcon('bell');
    files.expectOne(address('bell')).flush(svg('bell'));
    expect(shown()).toEqual(['bell', 'bell']);
  });

  it('asks for no file of the kit any more once it has them all', async () => {
    const { fixture, files, hosts } = await setUp();
    const registry = TestBed.inject(QuiIconRegistry);
    // fetchAll fills the kit's own entries, so its markup goes to the replaced search entry and
    // the new one still loads its own address.
    registry.addSvgIcon(
      'search',
      TestBed.inject(DomSanitizer).bypassSecurityTrustResourceUrl('assets/images/ours.svg'),
    );
    await registry.fetchAll();
    fixture.componentInstance.icon.set('chevronLeft');
    await fixture.whenStable();
    expect(hosts().map((host) => host.querySelectorAll('svg[data-directional] path').length)).toEqual([1, 1]);
    files.expectNone(address('chevron-left'));
    fixture.componentInstance.icon.set('search');
    await fixture.whenStable();
    files.expectOne('assets/images/ours.svg');
  });

  it('finds the icons of the app', async () => {
    const { fixture, files } = await setUp();
    fixture.componentInstance.icon.set('visa');
    await fixture.whenStable();
    files.expectOne('assets/images/visa.svg');
  });
});
