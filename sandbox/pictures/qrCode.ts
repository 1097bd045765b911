const SIZE = 25;

const corner = (x: number, y: number) =>
  `<path fill-rule="evenodd" d="M${x} ${y}h7v7h-7zm1 1v5h5v-5z"/><path d="M${x + 2} ${y + 2}h3v3h-3z"/>`;

/** Looks like a QR code; there is nothing in it to be read. */
export function qrCode(): string {
  let dots = '';
  for (let y = 0; y < SIZE; y++) {
    for (let x = 0; x < SIZE; x++) {
      const isCorner = (x < 8 || x > SIZE - 9) && (y < 8 || (y > SIZE - 9 && x < 8));
      if (!isCorner && (x * 7 + y * 13 + x * y * 5) % 11 < 5) dots += `M${x} ${y}h1v1h-1z`;
    }
  }
  return `<g transform="translate(25 25) scale(10)">${corner(0, 0)}${corner(SIZE - 7, 0)}${corner(0, SIZE - 7)}<path d="${dots}"/></g>`;
}
