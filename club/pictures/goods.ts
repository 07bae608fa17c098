/*
 * Draws merchandise as SVG markup from a picture's name. One table pairs patterns of names with a
 * drawing function and its colour sets; both exports take the first row that fits and hand its
 * colours to the function. The functions return bare shapes, and outlined puts a group around them
 * whose ink line they inherit unless they set a stroke. All are laid out on a field of 624 by 679
 * around its middle, about 312 340, on which the later scaling and turning rely.
 */
import { iconAt } from "./icons";
import { svg } from "./render";

const INK = "#1C1B1F";
const WIDTH = 624;
const HEIGHT = 679;

/** Something the club sells or gives away, in one of the colours it comes in. */
type Thing = (color: string, trim: string) => string;

const cap: Thing = (
  color,
  trim,
) => `<path d="M168 372 C168 236 240 170 322 170 C410 170 470 244 470 366 Z" fill="${color}"/>
<path d="M322 170 C276 214 256 288 256 369 M322 170 C372 214 394 288 394 367" fill="none"/>
<path d="M140 372 C250 344 396 342 496 366 C552 380 566 420 548 440 C436 396 262 398 164 424 C136 428 126 388 140 372 Z" fill="${trim}"/>
<circle cx="322" cy="166" r="13" fill="#FFDB21"/>
<rect x="244" y="262" width="158" height="72" rx="10" fill="#FFF8E7"/>
<path d="M323 282 C306 272 284 272 266 278 V318 C284 312 306 312 323 322 C340 312 362 312 380 318 V278 C362 272 340 272 323 282 V322" fill="#FFDB21"/>`;

/**
 * Drawn upright and then turned as one group, so the coordinates stay plain. The handle begins at
 * y 262 and the head ends at 276, so the head has to come later to cover the joint.
 */
const hammer: Thing = (
  color,
  trim,
) => `<g transform="rotate(-32 312 340)"><rect x="290" y="262" width="44" height="296" rx="18" fill="#C98B4B"/>
<path d="M290 470 H334 M290 496 H334 M290 522 H334" fill="none"/>
<rect x="186" y="152" width="252" height="124" rx="18" fill="${color}"/>
<rect x="164" y="138" width="42" height="152" rx="14" fill="${trim}"/>
<rect x="418" y="138" width="42" height="152" rx="14" fill="${trim}"/>
<path d="M236 180 H388" stroke="#FFF8E7" stroke-width="12" fill="none"/></g>`;

const sweatshirt: Thing = (
  color,
  trim,
) => `<path d="M232 168 L148 204 C118 218 108 240 104 268 L74 462 L138 476 L174 316 V512 H450 V316 L486 476 L550 462 L520 268 C516 240 506 218 476 204 L392 168 C364 206 260 206 232 168 Z" fill="${color}"/>
<path d="M232 168 C260 206 364 206 392 168 L412 177 C372 236 252 236 212 177 Z" fill="${trim}"/>
<path d="M174 512 H450 V540 H174 Z M74 462 L138 476 L133 502 L69 488 Z M550 462 L486 476 L491 502 L555 488 Z" fill="${trim}"/>
<path d="M174 316 L182 274 M450 316 L442 274" fill="none"/>
<path d="M312 290 C290 276 260 276 236 284 V372 C260 364 290 364 312 378 C334 364 364 364 388 372 V284 C364 276 334 276 312 290 V378" fill="#FFF8E7"/>`;

/**
 * The books come first, so that the bag hides their lower ends. The handles are one path stroked
 * twice, 26 wide in ink and then 10 wide in the trim colour, which leaves an ink edge of 8 on
 * either side.
 */
const tote: Thing = (
  color,
  trim,
) => `<g transform="rotate(-7 250 240)"><rect x="206" y="178" width="92" height="140" rx="5" fill="#6FC5E5"/></g>
<g transform="rotate(6 360 240)"><rect x="316" y="196" width="88" height="130" rx="5" fill="#FFDB21"/></g>
<path d="M150 268 H474 L448 566 H176 Z" fill="${color}"/>
<path d="M150 268 H474 L470 312 H154 Z" fill="${trim}"/>
<path d="M236 312 V210 C236 92 388 92 388 210 V312" fill="none" stroke-width="26"/>
<path d="M236 312 V210 C236 92 388 92 388 210 V312" fill="none" stroke="${trim}" stroke-width="10"/>
<path d="M312 506 C238 456 234 412 256 394 C278 376 304 388 312 410 C320 388 346 376 368 394 C390 412 386 456 312 506 Z" fill="#F2785C"/>`;

/**
 * The handle is an open line, so two strokes make its outline: 46 in ink, then 28 in colour, which
 * leaves 9 on either side, as wide as the line that outlined gives. The body follows and covers
 * its ends.
 */
const mug: Thing = (
  color,
  trim,
) => `<path d="M238 196 C214 168 262 150 238 118 M302 196 C278 168 326 150 302 118 M366 196 C342 168 390 150 366 118" fill="none" stroke-width="10"/>
<path d="M434 296 C560 270 560 470 424 462" fill="none" stroke-width="46"/>
<path d="M434 296 C560 270 560 470 424 462" fill="none" stroke="${color}" stroke-width="28"/>
<path d="M166 240 H440 V474 C440 528 406 556 360 556 H246 C200 556 166 528 166 474 Z" fill="${color}"/>
<ellipse cx="303" cy="240" rx="137" ry="30" fill="${trim}"/>
<path d="M303 356 C282 342 252 342 228 350 V446 C252 438 282 438 303 452 C324 438 354 438 378 446 V350 C354 342 324 342 303 356 V452" fill="#FFF8E7"/>`;

/**
 * Cord and tassel stand outside the turned group: a new angle moves the card but not them.
 */
const bookmark: Thing = (
  color,
  trim,
) => `<path d="M330 142 C400 82 470 132 452 206 C446 232 452 246 460 262" fill="none" stroke="${trim}" stroke-width="9"/>
<path d="M446 262 H474 L486 352 L472 342 L460 356 L448 342 L434 352 Z" fill="${trim}"/>
<g transform="rotate(12 312 340)"><rect x="252" y="116" width="120" height="452" rx="22" fill="${color}"/>
<circle cx="312" cy="156" r="15" fill="#FFF8E7"/>
<rect x="272" y="196" width="80" height="346" rx="10" fill="none" stroke="#FFF3D0" stroke-width="7"/>
<path d="M312 510 V260 M312 320 C286 312 284 282 288 272 C306 276 314 296 312 320 M312 380 C338 372 340 342 336 332 C318 336 310 356 312 380 M312 440 C286 432 284 402 288 392 C306 396 314 416 312 440" fill="none" stroke="${INK}" stroke-width="6"/></g>`;

const sock = (color: string, trim: string) =>
  `<path d="M196 130 H316 V352 C316 386 344 404 392 436 C446 474 428 556 356 550 C306 546 254 506 224 462 C202 430 196 404 196 366 Z" fill="${color}"/>
<path d="M196 130 H316 V186 H196 Z M224 462 C216 450 210 438 206 426 C240 408 272 424 268 468 C266 484 260 492 256 496 C244 486 233 475 224 462 Z M404 446 C446 482 424 556 356 550 C350 549 344 548 338 546 C336 496 362 458 404 446 Z" fill="${trim}"/>
<path d="M196 226 H316 M196 258 H316" fill="none" stroke="${trim}" stroke-width="12"/>`;

/**
 * The second copy lies over the first, which stands higher, further right and turned by 6 degrees.
 */
const socks: Thing = (color, trim) =>
  `<g transform="translate(120 -22) rotate(6 300 340)">${sock(color, trim)}</g><g transform="translate(-36 20)">${sock(color, trim)}</g>`;

interface Goods {
  thing: Thing;
  /** The colours of each picture: its background, its disc, and the thing's own two. */
  looks: [ground: string, disc: string, color: string, trim: string][];
}

const CREAM = "#FFF8E7";

/** The goods by the names of their picture files, for their pages and for the box. */
const goods: [names: RegExp, goods: Goods][] = [
  [/^(hat_tall|Book_Boss_Hat)/, { thing: cap, looks: [["#C2D9E9", "#E1ECF4", "#0A68A6", "#074974"]] }],
  [
    /^(hammer_tall|\w+_(Hammer|Gavel|Mallet))/,
    { thing: hammer, looks: [["#F7EAC6", "#FDF7EB", "#D8BC72", "#B6A270"]] },
  ],
  [
    /^Reading_Sweatshirt/,
    {
      thing: sweatshirt,
      looks: [
        ["#FBE0C6", "#FDF0E3", "#5F8FB4", "#20405E"],
        ["#D7ECE6", "#EEF7F4", "#5F8FB4", "#20405E"],
      ],
    },
  ],
  [
    /^Big_Tote/,
    {
      thing: tote,
      looks: [
        ["#D7ECE6", "#EEF7F4", CREAM, "#F2C14E"],
        ["#E4DDF5", "#F3EFFB", CREAM, "#F2C14E"],
      ],
    },
  ],
  [
    /^Chapter_Mug/,
    {
      thing: mug,
      looks: [
        ["#C2D9E9", "#E1ECF4", "#FDEFD2", "#8A5A3C"],
        ["#FBE0C6", "#FDF0E3", "#5F8FB4", "#8A5A3C"],
      ],
    },
  ],
  [
    /^Brass_Bookmark/,
    {
      thing: bookmark,
      looks: [
        ["#F7D4CF", "#FCEDEA", "#D8A93A", "#B8372D"],
        ["#DCE6C4", "#F0F5E4", "#D8A93A", "#B8372D"],
      ],
    },
  ],
  [
    /^Weekend_Socks/,
    {
      thing: socks,
      looks: [
        ["#F7EAC6", "#FDF7EB", "#7FA14B", "#2F4A2B"],
        ["#D7ECE6", "#EEF7F4", "#D9713F", "#7A3B2E"],
      ],
    },
  ],
];

const outlined = (thing: string) =>
  `<g stroke="${INK}" stroke-width="9" stroke-linejoin="round" stroke-linecap="round">${thing}</g>`;

/** A thing on its own, to be placed in a larger picture. */
export const thingAt = (name: string, x: number, y: number, width: number, turn = 0) => {
  // The name must fit a row of the table: for an unknown one find returns undefined and this line
  // throws, whereas goodsPicture returns undefined.
  const { thing, looks } = goods.find(([names]) => names.test(name))![1];
  const [, , color, trim] = looks[0]!;
  // Transforms apply from right to left: the field's middle goes to the origin, is scaled and
  // turned there, then moves to x and y, which are therefore the middle and not a corner. The
  // width is that of the whole field, so 312 gives a scale of 0.5.
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${width / WIDTH}) translate(${-WIDTH / 2} ${-HEIGHT / 2})">${outlined(thing(color, trim))}</g>`;
};

/** A thing on a bright disc; the last of several pictures is a close-up. For the box it is as narrow as a book. */
export const goodsPicture = (name: string, isJacket: boolean) => {
  const found = goods.find(([names]) => names.test(name))?.[1];
  if (!found) return undefined;
  // A single digit after an underscore at the end says which picture is meant, counted from 1, and
  // 1 is assumed without it. With two looks, _2 takes index 1, and _3 takes 2 % 2 = 0, the first
  // colours again.
  const number = Number(/_(\d)$/.exec(name)?.[1] ?? 1);
  const [ground, disc, color, trim] = found.looks[(number - 1) % found.looks.length]!;
  const thing = outlined(found.thing(color, trim));
  const sparkles = iconAt("sparkle", 56, 60, 84) + iconAt("sparkle", 500, 566, 62);
  // From number 3 on, disc and sparkles are left out and the point 312 380 is brought to the
  // middle at 1.55 times the size.
  const picture =
    number > 2
      ? `<g transform="translate(312 340) scale(1.55) translate(-312 -380)">${thing}</g>`
      : `<circle cx="312" cy="340" r="262" fill="${disc}"/>${thing}${isJacket ? "" : sparkles}`;
  // The jacket is narrower than the field, so the picture shrinks to .72 about its middle. The
  // disc's radius of 262 becomes about 189 and still fits into half the width, 200.
  return isJacket
    ? svg(
        400,
        600,
        `<rect width="400" height="600" fill="${ground}"/><g transform="translate(200 300) scale(.72) translate(-312 -340)">${picture}</g>`,
      )
    : svg(WIDTH, HEIGHT, `<rect width="${WIDTH}" height="${HEIGHT}" fill="${ground}"/>${picture}`);
};
