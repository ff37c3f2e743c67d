/** Types into an input as a customer does: one key after the other, where the cursor is. `time` is in milliseconds. */
export function typeText(input: HTMLInputElement, text: string, time?: number): void {
  for (const key of text) insertText(input, key, time);
}

/** Puts a text in at once, as a keyboard's clipboard and dictation do. */
export function insertText(input: HTMLInputElement, data: string, time?: number): void {
  replaceSelection(input, data, 0);
  const event = new InputEvent('input', { data, inputType: 'insertText', bubbles: true });
  if (time !== undefined) Object.defineProperty(event, 'timeStamp', { value: time });
  input.dispatchEvent(event);
}

export function pressBackspace(input: HTMLInputElement): void {
  replaceSelection(input, '', 1);
  input.dispatchEvent(new InputEvent('input', { inputType: 'deleteContentBackward', bubbles: true }));
}

/** Deletes the text from `start` to `end`, in any way that a keyboard or a menu has for it. */
export function deleteText(input: HTMLInputElement, [start, end]: [number, number], inputType: string): void {
  input.setSelectionRange(start, end);
  replaceSelection(input, '', 0);
  input.dispatchEvent(new InputEvent('input', { inputType, bubbles: true }));
}

export function pasteText(input: HTMLInputElement, text: string): void {
  const event = new Event('paste', { bubbles: true, cancelable: true });
  input.dispatchEvent(Object.assign(event, { clipboardData: { getData: () => text } }));
}

function replaceSelection(input: HTMLInputElement, text: string, countBefore: number): void {
  const end = input.selectionEnd ?? input.value.length;
  const start = Math.max(0, (input.selectionStart ?? end) - countBefore);
  input.value = input.value.slice(0, start) + text + input.value.slice(end);
  input.setSelectionRange(start + text.length, start + text.length);
}
