/*
 * Tests the loader service against real subscriptions and the backdrops found in the document, and
 * the skeleton container through a small host component. Both put layers outside the element under
 * test, so the checks count elements in the whole document as well.
 */
import { ComponentPortal } from '@angular/cdk/portal';
import { ChangeDetectionStrategy, Component, Injector, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Subject, Subscription } from 'rxjs';

import { QuiBackPressService } from '../services/back-press.service';
import { provideTestTexts } from '../testing/test-texts';
import { QuiLoaderBackdropComponent } from './loader/loader.components';
import { QuiLoaderService } from './loader/loader.service';
import { closeLayer, createLayer } from './overlay-layer';
import { QuiSkeletonContainerComponent } from './skeleton/skeleton-container.component';

describe('QuiLoaderService', () => {
  const setUp = () => {
    const loader = TestBed.inject(QuiLoaderService);
    const announced: boolean[] = [];
    // The current state arrives on subscribing, so the list starts with false before any work is
    // added.
    loader.isLoading$.subscribe((isLoading) => announced.push(isLoading));
    return { loader, announced, backdrops: () => document.querySelectorAll('.qui-loader__backDrop').length };
  };

  it('covers the app once until all work has ended', () => {
    const { loader, announced, backdrops } = setUp();
    const works = [new Subscription(), new Subscription()];
    works.forEach((work) => loader.waitFor(work));
    // The second work is now listed twice. Ending the first leaves two entries, and ending the
    // second runs both of its teardowns, each of which takes out one entry, so the count reaches
    // zero.
    loader.waitFor(works[1]);
    expect(backdrops()).toBe(1);
    works[0].unsubscribe();
    expect([announced.at(-1), backdrops()]).toEqual([true, 1]);
    works[1].unsubscribe();
    expect([announced.at(-1), backdrops()]).toEqual([false, 0]);
  });

  it('is idle again after work that had ended before, and after the first "not loading" of a stream', () => {
    const { loader, announced, backdrops } = setUp();
    // A closed subscription runs an added teardown at once. The service must therefore list the
    // work before it adds the teardown; the other way round, the entry would stay and the loader
    // would never end.
    loader.waitFor(Subscription.EMPTY);
    expect(announced).toEqual([false, true, false]);
    const isLoading$ = new Subject<boolean>();
    loader.waitForIsLoading(isLoading$);
    isLoading$.next(true);
    expect(backdrops()).toBe(1);
    // The false completes the stream inside the service, and that ends the subscription it waits
    // for.
    isLoading$.next(false);
    expect(backdrops()).toBe(0);
  });

  it("keeps the phone's back button from leaving the page, but not from a sheet that was opened meanwhile", () => {
    const { loader } = setUp();
    const backPress = TestBed.inject(QuiBackPressService);
    const work = new Subscription();
    loader.waitFor(work);
    const whileWorking = backPress.isHandled();
    // This layer lies above the backdrop, which is then no longer the newest, so the loader leaves
    // the press alone. Once the layer is closed, the backdrop is the newest again and the third
    // reading is true.
    const sheet = createLayer(TestBed.inject(Injector));
    sheet.attach(new ComponentPortal(QuiLoaderBackdropComponent));
    const belowSheet = backPress.isHandled();
    closeLayer(sheet);
    expect([whileWorking, belowSheet, backPress.isHandled()]).toEqual([true, false, true]);
    work.unsubscribe();
    expect(backPress.isHandled()).toBe(false);
  });

  it('refuses what is no subscription', () => {
    const { loader, announced } = setUp();
    // The text is boxed to an object to get the name "String". The error comes before the work is
    // listed, so nothing but the initial false is announced.
    expect(() => loader.waitFor('work' as unknown as Subscription)).toThrow("String isn't subscription type");
    expect(announced).toEqual([false]);
  });
});

describe('qui-skeleton-container', () => {
  // The `i` stands for the placeholder and the `b` for the content, so that each can be counted by
  // its tag.
  @Component({
    changeDetection: ChangeDetectionStrategy.OnPush,
    imports: [QuiSkeletonContainerComponent],
    template: `
      <qui-skeleton-container [isSkeleton]="isLoading()" [isFullScreen]="isFull()">
        <ng-template #quiSkeletonTemplate><i>shapes</i></ng-template>
        <b>content</b>
      </qui-skeleton-container>
    `,
  })
  class ListComponent {
    readonly isLoading = signal(false);
    readonly isFull = signal(false);
  }

  const setUp = () => {
    TestBed.configureTestingModule({ providers: [provideTestTexts()] });
    const fixture = TestBed.createComponent(ListComponent);
    const show = async (isLoading: boolean, isFull: boolean) => {
      fixture.componentInstance.isLoading.set(isLoading);
      fixture.componentInstance.isFull.set(isFull);
      await fixture.whenStable();
    };
    // Lets one turn of the timers pass before counting, so that a layer that opens slightly later
    // than the render is seen.
    const places = async () => {
      await new Promise((resolve) => setTimeout(resolve));
      await fixture.whenStable();
      const inPlace = (fixture.nativeElement as HTMLElement).querySelectorAll('i').length;
      // The full placeholder is looked for in the whole document, because it isn't inside the
      // fixture's element.
      return { inPlace, full: document.querySelectorAll('.qui-full-skeleton i').length };
    };
    return { fixture, show, places };
  };

  it('shows its placeholder in place or over the screen, never both, and always keeps the content', async () => {
    const { fixture, show, places } = setUp();
    await show(true, false);
    expect(await places()).toEqual({ inPlace: 1, full: 0 });
    await show(true, true);
    expect(await places()).toEqual({ inPlace: 0, full: 1 });
    expect((fixture.nativeElement as HTMLElement).querySelector('b')).not.toBeNull();
    // The layer over the screen has to go with the container, though it isn't among its elements.
    fixture.destroy();
    expect(document.querySelector('.qui-full-skeleton')).toBeNull();
  });

  it('opens nothing over the screen for a load that ends at once', async () => {
    const { show, places } = setUp();
    await show(true, true);
    // `show` waits for the render but for no timer, so the load ends before `places` lets a turn
    // pass.
    await show(false, true);
    expect(await places()).toEqual({ inPlace: 0, full: 0 });
  });
});
