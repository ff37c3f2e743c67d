import qrcode from 'qrcode-generator';

export type QuiQrCorrection = 'L' | 'M' | 'Q' | 'H';

/** The dark squares of a QR code as the path of a drawing in which each square is one unit wide. */
export function drawQrPath(text: string, correction: QuiQrCorrection): { size: number; path: string } {
  const code = qrcode(0, correction);
  // The library takes texts for Latin-1; an Arabic name would come out as other letters.
  const bytes = String.fromCharCode(...new TextEncoder().encode(text));
  code.addData(bytes);
  code.make();
  const size = code.getModuleCount();
  let path = '';
  for (let row = 0; row < size; row++) {
    for (let column = 0; column < size; column++) {
      if (code.isDark(row, column)) path += `M${column} ${row}h1v1h-1z`;
    }
  }
  return { size, path };
}
