/** Three or six hexadecimal digits, with or without "#", as an rgba colour; any other colour as it is. */
export function hexToRgb(color: string, alpha = 1): string {
  const digits = color.replace(/^#?([\da-f])([\da-f])([\da-f])$/i, '$1$1$2$2$3$3');
  const parts = /^#?([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i.exec(digits)?.slice(1);
  return parts ? `rgba(${parts.map(part => Number.parseInt(part, 16)).join(',')},${alpha})` : color;
}
