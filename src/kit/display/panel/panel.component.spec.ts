/*
 * Renders a panel with another one inside it and checks folding, text as content and whose header
 * template is shown. The signals of the screen feed the inputs, and each fold state that the outer
 * panel emits lands in `changes`. Each test builds its own fixture and waits until it is stable
 * before it looks at the DOM.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { QuiPanelModule } from './panel.component';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiPanelModule],
  template: `
    <qui-panel
      title="Address"
      [content]="content()"
      [collapsable]="collapsable()"
      (collapsedChange)="changes.push($event)"
    >
      <ng-template #headerTemplate>Edit</ng-template>
      <qui-panel title="Inner"><ng-template #headerTemplate>Inner edit</ng-template></qui-panel>
    </qui-panel>
  `,
})
class ScreenComponent {
  readonly content = signal<boolean | string>(true);
  readonly collapsable = signal(true);
  readonly changes: boolean[] = [];
}

describe('qui-panel', () => {
  async function create() {
    const fixture = TestBed.createComponent(ScreenComponent);
    await fixture.whenStable();
    const panel = (fixture.nativeElement as HTMLElement).querySelector('qui-panel') as HTMLElement;
    // Direct children only: the inner panel has the same class names further down.
    const find = (name: string) => panel.querySelector<HTMLElement>(`:scope > .qui-panel__${name}`);
    const chevron = () => find('header')?.querySelector('button');
    return { fixture, screen: fixture.componentInstance, find, chevron };
  }

  it('folds and unfolds its body with the chevron and tells both', async () => {
    const { fixture, screen, find, chevron } = await create();
    chevron()?.click();
    await fixture.whenStable();
    expect(find('body')).toBeNull();
    chevron()?.click();
    await fixture.whenStable();
    expect(find('body')).not.toBeNull();
    // `collapsed` starts as false, so the first click emits true and the second false.
    expect(screen.changes).toEqual([true, false]);
  });

  it.each(['true', 'false'])('shows no body, but a chevron, for the text "%s" as content', async (content) => {
    const { fixture, screen, find, chevron } = await create();
    // Any text but an empty one is truthy, which is enough for the chevron; the body needs the
    // boolean.
    screen.content.set(content);
    await fixture.whenStable();
    expect(find('body')).toBeNull();
    expect(chevron()).not.toBeNull();
    screen.collapsable.set(false);
    await fixture.whenStable();
    // This needs the header too: without it, the optional chain would give undefined, not null.
    expect(chevron()).toBeNull();
  });

  it('leaves the templates of a panel inside it alone', async () => {
    const { find } = await create();
    expect(find('header')?.textContent).toContain('Edit');
    expect(find('header')?.textContent).not.toContain('Inner');
  });
});
