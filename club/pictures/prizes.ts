/*
 * Draws a prize chosen by its file name. `prizePicture` takes the first row of `prizes` whose
 * pattern matches, then layers that row's ground, disc and object, with two sparkles on top. The
 * object strings are bare shapes that inherit their ink outline from the group around them unless
 * they set a stroke themselves.
 */
import { iconAt } from "./icons";
import { svg } from "./render";

const INK = "#1C1B1F";

const cap = `<path d="M168 372 C168 236 240 170 322 170 C410 170 470 244 470 366 Z" fill="#0A68A6"/>
<path d="M322 170 C276 214 256 288 256 369 M322 170 C372 214 394 288 394 367" fill="none"/>
<path d="M140 372 C250 344 396 342 496 366 C552 380 566 420 548 440 C436 396 262 398 164 424 C136 428 126 388 140 372 Z" fill="#074974"/>
<circle cx="322" cy="166" r="13" fill="#FFDB21"/>
<rect x="244" y="262" width="158" height="72" rx="10" fill="#FFF8E7"/>
<path d="M323 282 C306 272 284 272 266 278 V318 C284 312 306 312 323 322 C340 312 362 312 380 318 V278 C362 272 340 272 323 282 V322" fill="#FFDB21"/>`;

/**
 * The tilt turns about 312,340, the centre of the disc behind it, so another angle keeps the
 * hammer over the disc.
 */
const hammer = `<g transform="rotate(-32 312 340)"><rect x="290" y="262" width="44" height="296" rx="18" fill="#C98B4B"/>
<path d="M290 470 H334 M290 496 H334 M290 522 H334" fill="none"/>
<rect x="186" y="152" width="252" height="124" rx="18" fill="#D8BC72"/>
<rect x="164" y="138" width="42" height="152" rx="14" fill="#B6A270"/>
<rect x="418" y="138" width="42" height="152" rx="14" fill="#B6A270"/>
<path d="M236 180 H388" stroke="#FFF8E7" stroke-width="12" fill="none"/></g>`;

/** By the names of their files, on their pages and in the box. */
const prizes: [names: RegExp, ground: string, disc: string, thing: string][] = [
  [/^(hat_tall|Book_Boss_Hat)/, "#C2D9E9", "#E1ECF4", cap],
  [/^(hammer_tall|\w+_(Hammer|Gavel|Mallet))/, "#F7EAC6", "#FDF7EB", hammer],
];

/** A prize of the reading challenge, held up to the light. */
export const prizePicture = (name: string) => {
  // The patterns are anchored and mind case: `Gold_Hammer` finds the hammer, but a plain `Hammer`
  // has nothing before an underscore, matches no row and gives undefined.
  const prize = prizes.find(([names]) => names.test(name));
  if (!prize) return undefined;
  const [, ground, disc, thing] = prize;
  return svg(
    624,
    679,
    `<rect width="624" height="679" fill="${ground}"/><circle cx="312" cy="340" r="262" fill="${disc}"/><g stroke="${INK}" stroke-width="9" stroke-linejoin="round" stroke-linecap="round">${thing}</g>${iconAt("sparkle", 64, 92, 92)}${iconAt("sparkle", 486, 520, 68)}`,
  );
};
