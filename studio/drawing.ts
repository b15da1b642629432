/*
 * Paints pictures from a name and a size, as raw RGB bytes. draw() hashes the name into a seed,
 * chooses a scene by how the name begins, and lets the seed choose colours and pose. It works on
 * one Canvas, where the ground goes down first and figures are blended over it in order, so a
 * later figure covers an earlier one.
 */
import { ANKLES, FACE, HAIR, LEOTARD, type Limb, POSES, SHOES } from './figures.ts';

type Colour = readonly number[];

/**
 * Reads '#A82038' as [168, 32, 56].
 */
const colour = (hex: string): Colour => [1, 3, 5].map(at => Number.parseInt(hex.slice(at, at + 2), 16));
const ground = (above: string, below: string, figure: string) =>
  [colour(above), colour(below), colour(figure)] as const;

const PALETTE = [
  ground('#3A0C1C', '#A82038', '#FFE2D6'),
  ground('#221A34', '#6C4C8A', '#F0E2FA'),
  ground('#0E202E', '#34687E', '#E2F2F6'),
  ground('#3C261A', '#BA8456', '#FFF2DE'),
  ground('#142420', '#547A64', '#E8F6E6'),
  ground('#18141E', '#4E4260', '#F6D6C6'),
];

const SHELF = [
  ground('#FAF4F0', '#ECDAD2', '#D6968E'),
  ground('#F4F4F8', '#DADAE6', '#948EB0'),
  ground('#F8F6F0', '#E4DECE', '#B09A76'),
];

const SKIN = colour('#F6D6C4');
const INK = colour('#18141E');
const PAPER = colour('#FFFFFF');

/** Spreads names that are alike over all numbers. */
function hash(name: string): number {
  let sum = 7;
  for (const letter of name) sum = Math.imul(sum ^ letter.charCodeAt(0), 0x5bd1e995) ^ (sum >>> 15);
  sum = Math.imul(sum ^ (sum >>> 13), 0xc2b2ae35);
  // Makes the result unsigned; a negative one would always pass the % 7 < 3 test in drawCode().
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

  /**
   * Moves a pixel towards the colour by share, from 0 to 1: 100 towards 200 by 0.25 gives 125. It
   * checks no bounds, so callers must keep x and y inside the canvas.
   */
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
        // The cone of light widens from 0.12 to 0.47 of the width on either side of centre.
        // Halfway down at the centre the share of the lower colour is 0.325 + 0.35 = 0.675.
        const beside = Math.abs(x / this.width - centre) / (0.12 + depth * 0.35);
        const light = Math.max(0, 1 - beside * beside) * 0.35;
        this.blend(x, y, above, 1);
        this.blend(x, y, below, Math.min(1, depth * 0.65 + light));
      }
    }
  }

  /**
   * Each limb is a rounded stroke between two points whose radius runs from r1 to r2, in units of
   * size.
   */
  figure(limbs: readonly Limb[], colour: Colour, [left, top, size]: readonly [number, number, number]) {
    // Keeps the strongest cover per pixel and paints at the end, so joints where limbs overlap are
    // not blended twice.
    const cover = new Map<number, number>();
    for (const [x1, y1, x2, y2, r1, r2] of limbs) {
      const [ax, ay, bx, by] = [left + x1 * size, top + y1 * size, left + x2 * size, top + y2 * size];
      const reach = Math.max(r1, r2) * size + 1;
      // Squared length; a limb whose ends meet would divide by 0, so it counts as 1.
      const length = (bx - ax) ** 2 + (by - ay) ** 2 || 1;
      const toX = Math.min(this.width - 1, Math.ceil(Math.max(ax, bx) + reach));
      const toY = Math.min(this.height - 1, Math.ceil(Math.max(ay, by) + reach));
      for (let y = Math.max(0, Math.floor(Math.min(ay, by) - reach)); y <= toY; y++) {
        for (let x = Math.max(0, Math.floor(Math.min(ax, bx) - reach)); x <= toX; x++) {
          const along = Math.min(1, Math.max(0, ((x - ax) * (bx - ax) + (y - ay) * (by - ay)) / length));
          const away = Math.hypot(x - ax - along * (bx - ax), y - ay - along * (by - ay));
          // Softens the edge over one pixel: at a radius of 10, a distance of 9.5 gives 1, 10
          // gives 0.5 and 10.5 gives 0.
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
  // Three corners hold a 7 by 7 mark: dark frame, light ring, dark core. False means light, while
  // undefined leaves the field to the hash.
  const corner = (x: number, y: number) => {
    const [u, v] = [x > 16 ? x - 18 : x, y > 16 ? y - 18 : y];
    if (u > 7 || v > 7 || u < -1 || v < -1 || (x > 16 && y > 16)) return undefined;
    const ring = Math.max(Math.abs(u - 3), Math.abs(v - 3));
    return ring === 3 || ring < 2;
  };
  for (let y = 0; y < canvas.height; y++) {
    for (let x = 0; x < canvas.width; x++) {
      // Counts two more fields than the code has, which leaves a light border one field wide.
      const u = Math.floor((x / canvas.width) * (fields + 2)) - 1;
      const v = Math.floor((y / canvas.height) * (fields + 2)) - 1;
      const inside = u >= 0 && v >= 0 && u < fields && v < fields;
      const dark = inside && (corner(u, v) ?? hash(`${seed}:${u}:${v}`) % 7 < 3);
      canvas.blend(x, y, dark ? INK : PAPER, 1);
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
    // Wide pictures move the figure right: at 600x400 size is 344, room 128 and left 198.4.
    const left = room + (width > height * 1.4 ? room * 0.55 : 0);
    canvas.ground(above, below, (left + size / 2) / width);
    canvas.figure(pick(POSES, 7), figure, [left, height - size - small * 0.05, size]);
  }
  return canvas.pixels;
}
