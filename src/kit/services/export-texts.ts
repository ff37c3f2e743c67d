import { TextTables } from './translation.service';

/** The built-in texts of one part of the app. */
export interface QuiLocaleBundle {
  moduleName: string;
  locales: TextTables;
}

/** Hands the built-in texts over as one file per language, a line "key=text" for each. */
export async function exportDefaultLocales(bundles: readonly QuiLocaleBundle[]): Promise<void> {
  const codes = new Set(bundles.flatMap(({ locales }) => Object.keys(locales)));
  for (const code of codes) {
    const tables = await Promise.all(bundles.map(async ({ locales }) => (await locales[code]?.())?.default ?? {}));
    const lines = tables.flatMap((table) => Object.entries(table)).map(([key, text]) => `${key}=${text}`);
    // Parts that share their texts would bring them twice.
    saveFile(`labels-${code}.properties`, [...new Set(lines)].join('\n'));
  }
}

function saveFile(name: string, text: string): void {
  const link = document.createElement('a');
  link.download = name;
  link.href = URL.createObjectURL(new Blob([text], { type: 'text/plain' }));
  link.click();
  URL.revokeObjectURL(link.href);
}
