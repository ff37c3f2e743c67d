/*
 * Drives the two viewer fields through the DOM that they render. Each test gets its field from
 * `createField` and then changes bindings, clicks or moves the clock before it reads the host
 * again. The PIN tests run on fake timers, which have to be in place before a field is created, so
 * that its timers belong to the fake clock.
 */
import { QuiPinViewerFieldModel, QuiTextViewerFieldModel } from '../models/viewer-field.model';
import { createField } from '../testing/create-field';
import { QuiPinViewerFieldComponent } from './pin-viewer-field.component';
import { QuiTextViewerFieldComponent } from './text-viewer-field.component';

describe('qui-text-viewer-field', () => {
  it('follows what the screen binds, each text on its own', () => {
    const { host, set } = createField(QuiTextViewerFieldComponent, { label: 'Balance', value: 0 });
    const read = () => [host.querySelector('label')?.textContent?.trim(), host.querySelector('bdi')?.textContent];
    expect(read()).toEqual(['Balance', '0']);
    // Label and value change in separate steps: setting one must leave the other as it was. The
    // model that follows then replaces both, although both are still bound.
    set({ value: '12.00 SAR' });
    set({ label: 'Available' });
    expect(read()).toEqual(['Available', '12.00 SAR']);
    set({ model: new QuiTextViewerFieldModel({ label: 'Owner', defaultValue: 'Noura' }) });
    expect(read()).toEqual(['Owner', 'Noura']);
  });

  it.each(['default', 'link'])('tells once of a tap on its value (%s)', (viewerType) => {
    const { field, find } = createField(QuiTextViewerFieldComponent, { value: 'Change', viewerType });
    const clicked = vi.fn();
    field.clicked.subscribe(clicked);
    find('bdi').click();
    expect(clicked).toHaveBeenCalledTimes(1);
  });
});

describe('qui-pin-viewer-field', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  function create(pin: string | number) {
    const model = new QuiPinViewerFieldModel({ defaultValue: pin });
    const { field, host, fixture } = createField(QuiPinViewerFieldComponent, { model, hiddenCharacter: '•' });
    const finished = vi.fn();
    field.finished.subscribe(finished);
    // The comma runs change detection first and then reads the boxes, joined to one string such as
    // "4•••".
    const read = () => (
      fixture.detectChanges(),
      Array.from(host.querySelectorAll('.qui-form-field__pin'), (box) => box.textContent).join('')
    );
    const wait = () => (vi.advanceTimersByTime(1000), read());
    return { fixture, finished, read, wait };
  }

  it('shows each digit for a second, three times over, and hides the PIN for good', () => {
    const { read, wait, finished } = create('4815');
    // One reading at 0 s and eleven more up to 11 s make twelve: four digits, three times over.
    const shown = [read(), ...Array.from({ length: 11 }, wait)];
    const pass = ['4•••', '•8••', '••1•', '•••5'];
    expect(shown).toEqual([...pass, ...pass, ...pass]);
    expect(finished).not.toHaveBeenCalled();
    // These readings are at 12 s and 13 s; the second shows that the end isn't announced again.
    expect([wait(), wait()]).toEqual(['••••', '••••']);
    expect(finished).toHaveBeenCalledTimes(1);
  });

  it('stops with its screen', () => {
    const { fixture, finished } = create(7);
    fixture.destroy();
    // One digit shown three times would take 3 s, so 5 s is well past the end that a living field
    // would announce.
    vi.advanceTimersByTime(5000);
    expect([finished.mock.calls.length, vi.getTimerCount()]).toEqual([0, 0]);
  });
});
