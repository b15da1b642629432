/** Bits, the lowest first. */
function packed(fields: [value: number, bits: number][]): Buffer {
  const bits = fields.flatMap(([value, count]) =>
    Array.from({ length: count }, (_, at) => (value >> at) & 1),
  );
  return Buffer.from(
    Array.from({ length: bits.length / 8 }, (_, byte) =>
      bits.slice(byte * 8, byte * 8 + 8).reduce((sum, bit, at) => sum + (bit << at), 0),
    ),
  );
}

/** A code in which each of 256 values takes 8 bits: `lengths` code lengths are listed, of which only the 12th is used. */
const eightBits = (lengths: number): [number, number][] => [
  [0, 1],
  [lengths - 4, 4],
  ...Array.from({ length: lengths }, (_, at): [number, number] => [at === 11 ? 1 : 0, 3]),
];

const mirrored = Uint8Array.from({ length: 256 }, (_, byte) =>
  Array.from({ length: 8 }, (_, at) => ((byte >> at) & 1) << (7 - at)).reduce((sum, bit) => sum + bit, 0),
);

/** A lossless WebP of these RGB pixels. It is written fast and not packed: it only travels within the machine. */
export function webp(pixels: Buffer, width: number, height: number): Buffer {
  const head = packed([
    [0x2f, 8],
    [width - 1, 14],
    [height - 1, 14],
    // No alpha, version, transforms, colour cache, nor further groups of codes.
    [0, 1 + 3 + 1 + 1 + 1],
    // Green has codes beyond its 256 values, which stay unused. The longer list lets the pixels begin with a byte.
    ...eightBits(19),
    [1, 1],
    [3, 3],
    [254, 8],
    // Red and blue.
    ...eightBits(12),
    [0, 1],
    ...eightBits(12),
    [0, 1],
    // Alpha is always 255, the distance always 0.
    [0b101, 3],
    [255, 8],
    [0b0001, 4],
  ]);
  const body = Buffer.alloc(pixels.length);
  for (let at = 0; at < pixels.length; at += 3) {
    body[at] = mirrored[pixels[at + 1] ?? 0] ?? 0;
    body[at + 1] = mirrored[pixels[at] ?? 0] ?? 0;
    body[at + 2] = mirrored[pixels[at + 2] ?? 0] ?? 0;
  }
  const size = head.length + body.length;
  const file = Buffer.alloc(20 + size + (size % 2));
  file.write('RIFF');
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WEBPVP8L', 8);
  file.writeUInt32LE(size, 16);
  head.copy(file, 20);
  body.copy(file, 20 + head.length);
  return file;
}
