/** Types into an input as a customer does: one key after the other, where the cursor is. */
export function typeText(input: HTMLInputElement, text: string): void {
  for (const data of text) {
    replaceSelection(input, data, 0);
    input.dispatchEvent(new InputEvent('input', { data, inputType: 'insertText', bubbles: true }));
  }
}

export function pressBackspace(input: HTMLInputElement): void {
  replaceSelection(input, '', 1);
  input.dispatchEvent(new InputEvent('input', { inputType: 'deleteContentBackward', bubbles: true }));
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
