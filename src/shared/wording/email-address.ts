/** An email address that is too long for its line breaks before its "@", not inside a word. Other texts stay as they are. */
export function emailAddress(text: string | null | undefined): string {
  return (text ?? '').replace(/^(\S+)(@\S+)$/, '$1\u200b$2');
}
