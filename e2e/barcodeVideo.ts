import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { encode } from 'uqr';

const left = [
  '0001101',
  '0011001',
  '0010011',
  '0111101',
  '0100011',
  '0110001',
  '0101111',
  '0111011',
  '0110111',
  '0001011',
];
/** For each first digit, which has no bars of its own: how the next six are drawn, G meaning inverted and mirrored. */
const parities = [
  'LLLLLL',
  'LLGLGG',
  'LLGGLG',
  'LLGGGL',
  'LGLLGG',
  'LGGLLG',
  'LGGGLL',
  'LGLGLG',
  'LGLGGL',
  'LGGLGL',
];

const inverted = (bits: string) => [...bits].map(bit => (bit === '1' ? '0' : '1')).join('');
const mirrored = (bits: string) => [...inverted(bits)].reverse().join('');

/** The bars of an EAN-13, "1" for black. */
function bars(code: string): string {
  const [first, ...digits] = [...code].map(Number);
  const half = (from: number, draw: (digit: number, place: number) => string) =>
    digits
      .slice(from, from + 6)
      .map(draw)
      .join('');
  const leftHalf = half(0, (digit, place) =>
    parities[first][place] === 'L' ? left[digit] : mirrored(left[digit]),
  );
  return `101${leftHalf}01010${half(6, digit => inverted(left[digit]))}101`;
}

const [width, height] = [640, 480];

/** One line of the picture, with black where the pattern is true. */
function line(pattern: boolean[], size: number): Buffer {
  const start = Math.floor((width - pattern.length * size) / 2);
  const row = Buffer.alloc(width, 235);
  for (const [place, isBlack] of pattern.entries()) {
    if (isBlack) row.fill(16, start + place * size, start + (place + 1) * size);
  }
  return row;
}

/** Writes a film for the browser's camera, with the lines in its middle, and returns its path. */
function film(name: string, lines: Buffer[]): string {
  const blank = Buffer.alloc(width, 235);
  const top = Math.floor((height - lines.length) / 2);
  const picture = Array.from({ length: height }, (_, y) => lines[y - top] ?? blank);
  const frame = Buffer.concat([Buffer.from('FRAME\n'), ...picture, Buffer.alloc((width * height) / 2, 128)]);
  const path = join(tmpdir(), `saluvia-${name}.y4m`);
  const header = Buffer.from(`YUV4MPEG2 W${width} H${height} F10:1 Ip A1:1 C420jpeg\n`);
  writeFileSync(path, Buffer.concat([header, ...Array(10).fill(frame)]));
  return path;
}

/** Writes a film of a bar code, and returns its path. */
export const barcodeVideo = (code: string) =>
  film(
    code,
    Array(200).fill(
      line(
        [...bars(code)].map(bit => bit === '1'),
        4,
      ),
    ),
  );

export function qrCodeVideo(name: string, text: string): string {
  const { data, size } = encode(text, { border: 0 });
  const square = Math.floor((height - 80) / size);
  return film(
    name,
    data.flatMap(row => Array(square).fill(line(row, square))),
  );
}
