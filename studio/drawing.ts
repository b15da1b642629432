type Colour = readonly [number, number, number];
/** A round line from one point to another, with its radius at both ends. */
type Limb = readonly [x1: number, y1: number, x2: number, y2: number, r1: number, r2: number];

/** [ground above, ground below, figure] */
const PALETTE: readonly (readonly [Colour, Colour, Colour])[] = [
  [
    [58, 12, 28],
    [168, 32, 56],
    [255, 226, 214],
  ],
  [
    [34, 26, 52],
    [108, 76, 138],
    [240, 226, 250],
  ],
  [
    [14, 32, 46],
    [52, 104, 126],
    [226, 242, 246],
  ],
  [
    [60, 38, 26],
    [186, 132, 86],
    [255, 242, 222],
  ],
  [
    [20, 36, 32],
    [84, 122, 100],
    [232, 246, 230],
  ],
  [
    [24, 20, 30],
    [78, 66, 96],
    [246, 214, 198],
  ],
];

const SHELF: readonly (readonly [Colour, Colour, Colour])[] = [
  [
    [250, 244, 240],
    [236, 218, 210],
    [214, 150, 142],
  ],
  [
    [244, 244, 248],
    [218, 218, 230],
    [148, 142, 176],
  ],
  [
    [248, 246, 240],
    [228, 222, 206],
    [176, 154, 118],
  ],
];

const SKIN: Colour = [246, 214, 196];

// Figures stand in a square of side 1, on its lower edge.
const POSES: readonly (readonly Limb[])[] = [
  [
    [0.42, 0.17, 0.42, 0.17, 0.045, 0.045],
    [0.455, 0.135, 0.455, 0.135, 0.02, 0.02],
    [0.43, 0.22, 0.47, 0.43, 0.03, 0.026],
    [0.36, 0.46, 0.6, 0.43, 0.016, 0.016],
    [0.42, 0.45, 0.54, 0.44, 0.034, 0.034],
    [0.48, 0.45, 0.47, 0.7, 0.03, 0.02],
    [0.47, 0.7, 0.48, 0.98, 0.02, 0.008],
    [0.5, 0.45, 0.72, 0.34, 0.028, 0.019],
    [0.72, 0.34, 0.97, 0.2, 0.019, 0.007],
    [0.43, 0.26, 0.26, 0.22, 0.014, 0.011],
    [0.26, 0.22, 0.08, 0.13, 0.011, 0.006],
    [0.45, 0.27, 0.62, 0.25, 0.013, 0.007],
  ],
  [
    [0.5, 0.21, 0.5, 0.21, 0.042, 0.042],
    [0.5, 0.158, 0.5, 0.158, 0.02, 0.02],
    [0.5, 0.26, 0.5, 0.47, 0.03, 0.026],
    [0.34, 0.5, 0.66, 0.5, 0.016, 0.016],
    [0.43, 0.49, 0.57, 0.49, 0.032, 0.032],
    [0.5, 0.5, 0.5, 0.74, 0.028, 0.02],
    [0.5, 0.74, 0.5, 0.99, 0.02, 0.007],
    [0.52, 0.5, 0.7, 0.63, 0.028, 0.02],
    [0.7, 0.63, 0.52, 0.76, 0.02, 0.008],
    [0.47, 0.29, 0.36, 0.18, 0.013, 0.011],
    [0.36, 0.18, 0.45, 0.04, 0.011, 0.006],
    [0.53, 0.29, 0.64, 0.18, 0.013, 0.011],
    [0.64, 0.18, 0.55, 0.04, 0.011, 0.006],
  ],
  [
    [0.48, 0.2, 0.48, 0.2, 0.042, 0.042],
    [0.505, 0.155, 0.505, 0.155, 0.019, 0.019],
    [0.48, 0.25, 0.48, 0.46, 0.03, 0.026],
    [0.32, 0.53, 0.64, 0.53, 0.018, 0.018],
    [0.4, 0.5, 0.56, 0.5, 0.036, 0.036],
    [0.46, 0.5, 0.42, 0.73, 0.028, 0.02],
    [0.42, 0.73, 0.4, 0.98, 0.02, 0.009],
    [0.5, 0.5, 0.62, 0.72, 0.028, 0.02],
    [0.62, 0.72, 0.76, 0.95, 0.02, 0.006],
    [0.45, 0.28, 0.28, 0.33, 0.013, 0.011],
    [0.28, 0.33, 0.12, 0.29, 0.011, 0.006],
    [0.51, 0.28, 0.66, 0.2, 0.013, 0.011],
    [0.66, 0.2, 0.74, 0.06, 0.011, 0.006],
  ],
];

const HAIR: readonly Limb[] = [
  [0.5, 0.4, 0.5, 0.42, 0.15, 0.15],
  [0.5, 0.21, 0.5, 0.21, 0.07, 0.07],
];

const FACE: readonly Limb[] = [
  [0.5, 0.44, 0.5, 0.5, 0.125, 0.105],
  [0.5, 0.56, 0.5, 0.76, 0.055, 0.06],
  [0.4, 0.86, 0.6, 0.86, 0.09, 0.09],
];

const LEOTARD: readonly Limb[] = [
  [0.26, 1.06, 0.74, 1.06, 0.2, 0.2],
  [0.33, 0.9, 0.3, 1, 0.03, 0.05],
  [0.67, 0.9, 0.7, 1, 0.03, 0.05],
];

const ANKLES: readonly Limb[] = [
  [0.38, -0.05, 0.4, 0.5, 0.075, 0.045],
  [0.6, -0.05, 0.6, 0.5, 0.075, 0.045],
];

const SHOES: readonly Limb[] = [
  [0.405, 0.5, 0.41, 0.68, 0.056, 0.068],
  [0.41, 0.68, 0.43, 0.9, 0.068, 0.042],
  [0.6, 0.5, 0.595, 0.68, 0.056, 0.068],
  [0.595, 0.68, 0.575, 0.9, 0.068, 0.042],
  [0.34, 0.4, 0.46, 0.5, 0.012, 0.012],
  [0.46, 0.38, 0.35, 0.5, 0.012, 0.012],
  [0.34, 0.32, 0.46, 0.38, 0.012, 0.012],
  [0.54, 0.4, 0.66, 0.5, 0.012, 0.012],
  [0.66, 0.38, 0.55, 0.5, 0.012, 0.012],
  [0.54, 0.32, 0.66, 0.38, 0.012, 0.012],
];

/** Spreads names that are alike over all numbers. */
function hash(name: string): number {
  let sum = 7;
  for (const letter of name) sum = Math.imul(sum ^ letter.charCodeAt(0), 0x5bd1e995) ^ (sum >>> 15);
  sum = Math.imul(sum ^ (sum >>> 13), 0xc2b2ae35);
  return (sum ^ (sum >>> 16)) >>> 0;
}

class Canvas {
  readonly pixels: Buffer;
  readonly width: number;
  readonly height: number;

  constructor(width: number, height: number) {
    this.width = width;
    this.height = height;
    this.pixels = Buffer.alloc(width * height * 3);
  }

  blend(x: number, y: number, colour: Colour, share: number) {
    const at = (y * this.width + x) * 3;
    for (let c = 0; c < 3; c++) {
      const old = this.pixels[at + c] ?? 0;
      this.pixels[at + c] = Math.round(old + ((colour[c] ?? 0) - old) * share);
    }
  }

  /** Light falls from above onto the lower part of the ground. */
  ground(above: Colour, below: Colour, centre: number) {
    for (let y = 0; y < this.height; y++) {
      const depth = y / this.height;
      for (let x = 0; x < this.width; x++) {
        const beside = Math.abs(x / this.width - centre) / (0.12 + depth * 0.35);
        const light = Math.max(0, 1 - beside * beside) * 0.35;
        this.blend(x, y, above, 1);
        this.blend(x, y, below, Math.min(1, depth * 0.65 + light));
      }
    }
  }

  figure(limbs: readonly Limb[], colour: Colour, [left, top, size]: readonly [number, number, number]) {
    const cover = new Map<number, number>();
    for (const [x1, y1, x2, y2, r1, r2] of limbs) {
      const [ax, ay, bx, by] = [left + x1 * size, top + y1 * size, left + x2 * size, top + y2 * size];
      const reach = Math.max(r1, r2) * size + 1;
      const length = (bx - ax) ** 2 + (by - ay) ** 2 || 1;
      const toX = Math.min(this.width - 1, Math.ceil(Math.max(ax, bx) + reach));
      const toY = Math.min(this.height - 1, Math.ceil(Math.max(ay, by) + reach));
      for (let y = Math.max(0, Math.floor(Math.min(ay, by) - reach)); y <= toY; y++) {
        for (let x = Math.max(0, Math.floor(Math.min(ax, bx) - reach)); x <= toX; x++) {
          const along = Math.min(1, Math.max(0, ((x - ax) * (bx - ax) + (y - ay) * (by - ay)) / length));
          const away = Math.hypot(x - ax - along * (bx - ax), y - ay - along * (by - ay));
          const inside = Math.min(1, (r1 + (r2 - r1) * along) * size - away + 0.5);
          const at = y * this.width + x;
          if (inside > (cover.get(at) ?? 0)) cover.set(at, inside);
        }
      }
    }
    for (const [at, share] of cover) {
      this.blend(at % this.width, Math.floor(at / this.width), colour, share);
    }
  }
}

/** A square code of black fields that looks as if it could be scanned. */
function drawCode(canvas: Canvas, seed: number) {
  const fields = 25;
  const corner = (x: number, y: number) => {
    const [u, v] = [x > 16 ? x - 18 : x, y > 16 ? y - 18 : y];
    if (u > 7 || v > 7 || u < -1 || v < -1 || (x > 16 && y > 16)) return undefined;
    const ring = Math.max(Math.abs(u - 3), Math.abs(v - 3));
    return ring === 3 || ring < 2;
  };
  for (let y = 0; y < canvas.height; y++) {
    for (let x = 0; x < canvas.width; x++) {
      const u = Math.floor((x / canvas.width) * (fields + 2)) - 1;
      const v = Math.floor((y / canvas.height) * (fields + 2)) - 1;
      const inside = u >= 0 && v >= 0 && u < fields && v < fields;
      const dark = inside && (corner(u, v) ?? hash(`${seed}:${u}:${v}`) % 7 < 3);
      canvas.blend(x, y, dark ? [24, 20, 30] : [255, 255, 255], 1);
    }
  }
}

/** The RGB pixels of a picture, the same for a name every time: what it shows follows from how the name begins. */
export function draw(name: string, width: number, height: number): Buffer {
  const canvas = new Canvas(width, height);
  const seed = hash(name);
  const small = Math.min(width, height);
  const pick = <Item>(items: readonly Item[], shift = 0) => items[(seed >>> shift) % items.length] as Item;

  if (name.startsWith('code')) {
    drawCode(canvas, seed);
  } else if (/^(goods|outside|live-goods|review)/.test(name)) {
    const [above, below, figure] = pick(SHELF, 3);
    canvas.ground(above, below, 0.5);
    const place = [(width - small) / 2, (height - small) / 2, small] as const;
    canvas.figure(ANKLES, SKIN, place);
    canvas.figure(SHOES, figure, place);
  } else if (/^(avatar|member|buyer)/.test(name)) {
    const [above, below, figure] = pick(PALETTE, 3);
    const place = [(width - small) / 2, (height - small) / 2, small] as const;
    canvas.ground(below, figure, 0.5);
    canvas.figure(HAIR, above, place);
    canvas.figure(FACE, SKIN, place);
    canvas.figure(LEOTARD, above, place);
  } else {
    const [above, below, figure] = pick(PALETTE, 3);
    const size = small * 0.86;
    const room = (width - size) / 2;
    const left = room + (width > height * 1.4 ? room * 0.55 : 0);
    canvas.ground(above, below, (left + size / 2) / width);
    canvas.figure(pick(POSES, 7), figure, [left, height - size - small * 0.05, size]);
  }
  return canvas.pixels;
}
