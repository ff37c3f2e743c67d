import type { Response } from 'express';

/** Characters that a PDF text must escape; others than Latin ones are left out, as the built-in fonts lack them. */
const escape = (text: string) => text.replace(/[^\x20-\x7e]/g, '').replace(/([\\()])/g, '\\$1');

/** A real one-page PDF: a title and lines of name and value. */
export function pdf(title: string, lines: Record<string, unknown>): Buffer {
  const rows = Object.entries(lines).map(
    ([name, value], index) =>
      `BT /F1 11 Tf 56 ${716 - index * 24} Td (${escape(name)}) Tj ET BT /F2 11 Tf 236 ${716 - index * 24} Td (${escape(String(value ?? ''))}) Tj ET`,
  );
  const content = [
    '0.04 0.18 0.25 rg 0 772 595 70 re f 1 1 1 rg',
    `BT /F2 18 Tf 56 800 Td (Orla bank) Tj ET`,
    '0.09 0.13 0.17 rg',
    `BT /F2 15 Tf 56 744 Td (${escape(title)}) Tj ET`,
    ...rows,
  ].join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R /F2 6 0 R >> >> >>',
    `<< /Length ${Buffer.byteLength(content)} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>',
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return String(offset).padStart(10, '0');
  });
  const start = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.map((offset) => `${offset} 00000 n \n`).join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}

export function sendPdf(response: Response, title: string, lines: Record<string, unknown>): void {
  response.type('application/pdf').send(pdf(title, lines));
}
