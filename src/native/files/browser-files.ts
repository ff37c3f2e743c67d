import { followLink } from '../base/follow-link';

/** What a browser run "wrote": it has no folder for files, so they wait here until they are shared. */
const files = new Map<string, Blob>();

export function keepBrowserFile(address: string, content: Blob): void {
  files.set(address, content);
}

/** Lets the browser download the file, under the name at the end of its address. */
export function downloadBrowserFile(address: string): void {
  const content = files.get(address);
  if (!content) {
    return;
  }
  files.delete(address);
  const href = URL.createObjectURL(content);
  followLink({ href, download: address.slice(address.lastIndexOf('/') + 1) });
  setTimeout(() => URL.revokeObjectURL(href), 60_000); // the browser reads it after the click
}
