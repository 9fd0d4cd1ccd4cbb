/** Creates a one-page PDF with plain text. */
export function pdfResponse(lines: readonly string[]) {
  // Unescaped parentheses or backslashes would end or change the PDF string.
  const escapedLines = lines.map((line) => line.replace(/[\\()]/g, "\\$&"));
  // Starts at (60, 760), and `T*` moves down 24 units after each line.
  const text = `BT /F1 15 Tf 60 760 Td 24 TL ${escapedLines.map((line) => `(${line}) Tj T*`).join(" ")} ET`;
  // The order matters: references such as `4 0 R` mean the fourth object here.
  const objects = [
    "<< /Type /Catalog /Pages 2 0 R >>",
    "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
    "<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F1 5 0 R >> >> /Contents 4 0 R >>",
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>",
  ];
  let file = "%PDF-1.4\n";
  const crossReferences = objects.map((object, index) => {
    // Taken before the object is appended, so that it points to the object's first character.
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // An entry must have exactly 20 bytes, including the space before the line break.
    return `${String(offset).padStart(10, "0")} 00000 n \n`;
  });
  const crossReferencesOffset = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${crossReferences.join("")}`;
  file += `trailer << /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${crossReferencesOffset}\n%%EOF\n`;
  return new Response(file, { headers: { "content-type": "application/pdf" } });
}
