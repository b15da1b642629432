/** The width that a text gives a picture, of a column as wide as this; undefined where it gives none. */
export function pictureWidth(
  attributes: Record<string, string | undefined>,
  column: number,
): number | undefined {
  const styled = /(?:^|;)\s*width\s*:\s*([^;]+)/i.exec(attributes.style ?? '')?.[1];
  const [, size, unit] = /^([\d.]+)\s*(px|%|)$/.exec((styled ?? attributes.width ?? '').trim()) ?? [];
  const width = unit === '%' ? (Number(size) / 100) * column : Number(size);
  return width > 0 ? width : undefined;
}
