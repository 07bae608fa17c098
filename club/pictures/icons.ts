/**
 * One family of drawings on a field of 64 by 64: the same ink line with round ends, filled with a few flat
 * colours.
 */
const INK = "#1C1B1F";
/**
 * The icons take their colours from here and from INK, but for a pale yellow in coin and a
 * blue-green in box, which are literals. The goods keep their own copies of the ink and the cream,
 * so a change to either has to be made there too.
 */
const SUN = "#FFDB21";
const CORAL = "#F2785C";
const PINK = "#F287B7";
const SKY = "#6FC5E5";
const LEAF = "#62BF84";
const LILAC = "#B19ACA";
const CREAM = "#FFF8E7";

/**
 * The helpers return strings of markup, and the order in which they are joined is the order of
 * painting: what comes later lies on top. Here, in disc and in box no stroke is set; line, width
 * and round ends come from the group that iconAt adds. The fill is none unless given, because SVG
 * fills a path with black by default, which would turn open lines into blots.
 */
const shape = (d: string, fill = "none") => `<path d="${d}" fill="${fill}"/>`;
/**
 * The line runs along the middle of the edge, so the painted disc is larger than r by half of the
 * line's 2.6: the r of 25 in check reaches 26.3, well within the 32 between the middle and the
 * edge of the field.
 */
const disc = (x: number, y: number, r: number, fill = "none") =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;
/**
 * It switches the inherited stroke off, so r is its true size: 2.4 gives a speck 4.8 across, where
 * a line of 2.6 around it would make that 7.4.
 */
const dot = (x: number, y: number, r = 2.4) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${INK}" stroke="none"/>`;
/**
 * Here x and y are the top left corner, while disc and dot take the middle. The radius can change
 * the whole shape: microphone passes 9 for a width of 18, so its ends become half circles.
 */
const box = (x: number, y: number, width: number, height: number, fill = "none", radius = 3) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

/**
 * The filled head has to come first, or it would hide the features. These use the same field as
 * the head, so they lie on the face as long as they stay within 24 of its middle, 32 32.
 */
const face = (features: string, fill = SUN) => disc(32, 32, 24, fill) + features;
/**
 * The outline starts and ends at the lower tip, and the shape is centred on x 32. Forbidden_Love
 * counts on that: its lock is 14 wide and starts at 25, so its middle is at 32 too.
 */
const HEART = "M32 52 C10 37 9 24 15 17 C21 11 29 14 32 21 C35 14 43 11 49 17 C55 24 54 37 32 52 Z";
/**
 * The pages meet at x 32, from y 20 at the top to 52 at the foot. The fold is no part of this
 * path: First_in_Series and book draw it over the filled shape as M32 20 V52, so these two heights
 * have to change together.
 */
const BOOK = "M32 20 C26 14 16 13 9 15 V47 C16 45 26 46 32 52 C38 46 48 45 55 47 V15 C48 13 38 14 32 20 Z";
/**
 * Police and War also use it small, inside a scaled group. At .55 the middle, 32, comes to 14.4 +
 * 17.6 = 32 across, so the star stays centred on the badge. The line shrinks with it, from 2.6 to
 * about 1.4.
 */
const STAR = "M32 10 L38.5 24.5 L54 26 L42.5 36.5 L46 52 L32 44 L18 52 L21.5 36.5 L10 26 L25.5 24.5 Z";

/**
 * The keys are matched against picture names, case included: iconFor tries them before its
 * patterns, and index.ts draws an icon when a name is one of them. Renaming a key therefore
 * changes which picture a path gets, and rows of MEANINGS that point to it have to follow.
 * Coordinates should stay between 0 and 64, since iconAt does not clip and anything beyond would
 * spill over its square.
 */
export const icons: Record<string, string> = {
  Action_packed: shape("M36 8 L15 36 H29 L26 56 L49 27 H34 Z", SUN),
  Buzzy:
    `<ellipse cx="24" cy="22" rx="9" ry="12" transform="rotate(-24 24 22)" fill="${SKY}"/><ellipse cx="40" cy="22" rx="9" ry="12" transform="rotate(24 40 22)" fill="${SKY}"/><ellipse cx="32" cy="40" rx="17" ry="13" fill="${SUN}"/>` +
    shape("M27 28 V52 M37 28 V52") +
    dot(20, 38),
  Emotional:
    shape(HEART, PINK) + shape("M43 36 C39 42 38 45 38 47 A5 5 0 0 0 48 47 C48 45 47 42 43 36 Z", SKY),
  Family_Drama: shape("M10 30 L32 12 L54 30 V54 H10 Z", CORAL) + shape("M35 15 L29 28 L36 34 L30 44 L34 54"),
  Fast_Read: disc(32, 36, 20, CREAM) + shape("M27 8 H37 M32 8 V16 M47 19 L51 15 M32 36 L40 27") + dot(32, 36),
  Feminist: disc(32, 24, 14, PINK) + shape("M32 38 V58 M23 48 H41 M27 24 L31 28 L38 19"),
  First_in_Series: shape(BOOK, LEAF) + shape("M32 20 V52 M18 25 L22 22 V38 M18 38 H26"),
  Food:
    shape("M8 32 H56 C56 45 47 54 32 54 C17 54 8 45 8 32 Z", CORAL) +
    shape("M22 24 C18 19 26 16 22 10 M32 24 C28 19 36 16 32 10 M42 24 C38 19 46 16 42 10"),
  Forbidden_Love: shape(HEART, CORAL) + box(25, 29, 14, 12, SUN) + shape("M28 29 V26 A4 4 0 0 1 36 26 V29"),
  Happy: face(dot(24, 28) + dot(40, 28) + shape("M20 37 C24 46 40 46 44 37")),
  International:
    disc(32, 32, 23, SKY) + shape("M32 9 C20 20 20 44 32 55 C44 44 44 20 32 9 Z M10 26 H54 M10 39 H54"),
  LOL: face(
    shape("M19 27 L27 29 L19 32 M45 27 L37 29 L45 32") + shape("M19 37 H45 C44 51 20 51 19 37 Z", CORAL),
  ),
  Magical:
    shape("M12 54 L36 28", SUN) +
    shape("M42 8 L45 18 L55 21 L45 24 L42 34 L39 24 L29 21 L39 18 Z", SUN) +
    dot(20, 20) +
    dot(52, 40) +
    dot(27, 10),
  Mama_Drama:
    shape("M10 28 H44 C44 40 37 46 27 46 C17 46 10 40 10 28 Z", LILAC) +
    shape("M27 28 V12 C37 12 44 19 44 28 Z", PINK) +
    shape("M44 28 L54 18") +
    disc(19, 53, 4, CREAM) +
    disc(36, 53, 4, CREAM),
  Millenial:
    box(19, 7, 26, 50, LILAC, 6) +
    box(23, 14, 18, 30, CREAM, 1) +
    shape("M32 36 C24 30 25 24 29 24 C31 24 32 26 32 27 C32 26 33 24 35 24 C39 24 40 30 32 36 Z", CORAL) +
    dot(32, 50),
  Multiple_Viewpoints:
    shape(
      "M6 32 C14 18 26 18 32 32 C26 44 14 44 6 32 Z M32 32 C38 18 50 18 58 32 C50 44 38 44 32 32 Z",
      CREAM,
    ) +
    disc(19, 32, 6, SKY) +
    disc(45, 32, 6, LEAF) +
    dot(19, 32) +
    dot(45, 32),
  Murder:
    shape("M52 8 C38 14 26 26 22 38 L28 43 C40 38 50 24 52 8 Z", SKY) +
    shape("M18 35 L31 46 M22 41 L11 54", CORAL) +
    shape("M47 44 C43 50 42 52 42 54 A5 5 0 0 0 52 54 C52 52 51 50 47 44 Z", CORAL),
  Nonlinear_Timeline:
    disc(32, 32, 19, CREAM) +
    shape(
      "M32 20 V32 L41 37 M12 22 C16 11 28 6 39 9 M12 22 L9 13 M12 22 L21 20 M52 42 C48 53 36 58 25 55 M52 42 L55 51 M52 42 L43 44",
    ),
  Now_a_Movie:
    box(10, 26, 44, 28, CREAM) +
    shape("M10 26 L8 17 L51 8 L54 17 Z", INK) +
    shape("M27 34 L39 40 L27 46 Z", CORAL) +
    `<path d="M18 15 L23 22 M30 12 L35 19 M42 10 L47 17" stroke="${CREAM}"/>`,
  Police:
    shape("M32 7 L52 14 C53 36 46 49 32 57 C18 49 11 36 12 14 Z", SKY) +
    `<g transform="translate(14.4 14) scale(.55)">${shape(STAR, SUN)}</g>`,
  Puzzle: shape(
    "M12 20 H25 C21 10 37 10 33 20 H46 V33 C56 29 56 45 46 41 V54 H33 C37 44 21 44 25 54 H12 Z",
    LEAF,
  ),
  Quirky:
    shape("M32 28 C22 28 17 36 18 45 C19 54 25 58 32 58 C39 58 45 54 46 45 C47 36 42 28 32 28 Z", SUN) +
    shape(
      "M32 28 C24 24 20 16 20 10 C25 12 28 14 29 17 C29 12 30 8 32 5 C34 8 35 12 35 17 C36 14 39 12 44 10 C44 16 40 24 32 28 Z",
      LEAF,
    ) +
    disc(26, 41, 5, CREAM) +
    disc(38, 41, 5, CREAM) +
    shape("M31 41 H33 M28 50 C30 52 34 52 36 50"),
  Romance: shape(HEART, CORAL) + shape("M19 24 C19 21 21 19 24 19"),
  Rural:
    shape("M8 30 L24 14 L40 30 V54 H8 Z", CORAL) +
    box(18, 38, 12, 16, CREAM, 1) +
    shape("M18 38 L30 54 M30 38 L18 54") +
    shape("M50 54 V40") +
    disc(50, 32, 8, LEAF),
  Sad: face(
    dot(24, 28) +
      dot(40, 28) +
      shape("M22 44 C26 36 38 36 42 44") +
      shape("M45 33 C42 38 41 40 41 41.5 A4 4 0 0 0 49 41.5 C49 40 48 38 45 33 Z", SKY),
  ),
  Scary:
    shape("M13 55 V28 C13 2 51 2 51 28 V55 L45 48 L38 55 L32 48 L26 55 L19 48 Z", CREAM) +
    dot(25, 27, 3.4) +
    dot(39, 27, 3.4) +
    `<ellipse cx="32" cy="38" rx="4" ry="5" fill="${INK}"/>`,
  Siblings:
    shape("M22 40 C22 24 32 14 48 9 M43 42 C44 30 46 18 48 9") +
    disc(20, 45, 10, CORAL) +
    disc(43, 47, 10, PINK) +
    shape("M48 9 C40 5 33 8 31 14 C38 16 45 14 48 9 Z", LEAF),
  Slow_Build:
    shape("M6 52 H50 C57 52 58 44 55 38 V26 M55 38 C50 38 48 42 46 46 L14 47 C11 48 8 50 6 52 Z", LEAF) +
    disc(28, 34, 16, LILAC) +
    shape("M28 34 C28 30 34 30 34 35 C34 42 22 42 22 33 C22 24 38 22 40 34") +
    dot(55, 24) +
    dot(50, 27, 1.8),
  Snarky: face(shape("M19 25 H28 M37 22 L45 25 M24 42 C32 42 38 41 43 35") + dot(25, 30) + dot(40, 30), LEAF),
  Supernatural:
    shape("M14 34 C14 10 50 10 50 34 Z", SKY) +
    `<ellipse cx="32" cy="35" rx="25" ry="8" fill="${LILAC}"/>` +
    dot(18, 36) +
    dot(32, 38) +
    dot(46, 36) +
    shape("M22 46 L17 57 M32 47 V58 M42 46 L47 57"),
  Suspenseful:
    shape(
      "M17 8 H47 M17 56 H47 M21 8 C21 24 29 26 29 32 C29 38 21 40 21 56 H43 C43 40 35 38 35 32 C35 26 43 24 43 8 Z",
      CREAM,
    ) +
    shape("M25 52 C26 46 38 46 39 52 Z", CORAL) +
    shape("M27 20 H37 L32 27 Z", CORAL),
  Teen:
    shape("M8 26 C10 36 10 42 9 46 H56 C56 38 50 37 42 34 L31 20 C24 28 14 28 8 26 Z", PINK) +
    shape("M9 46 H56 V51 H9 Z", CREAM) +
    shape("M33 27 L28 31 M38 32 L33 36"),
  Unlikeable_Narrator:
    shape("M12 12 C24 17 40 17 52 12 C55 38 46 55 32 57 C18 55 9 38 12 12 Z", LILAC) +
    shape("M20 28 L28 31 M44 28 L36 31 M23 46 C27 39 37 39 41 46") +
    dot(25, 33) +
    dot(39, 33),
  War:
    shape("M10 40 C10 18 22 11 32 11 C42 11 54 18 54 40 Z", LEAF) +
    shape("M6 40 H58 C58 46 52 47 46 46 H18 C12 47 6 46 6 40 Z", LEAF) +
    shape("M22 47 C24 57 40 57 42 47") +
    `<g transform="translate(21.5 16) scale(.33)">${shape(STAR, CREAM)}</g>`,

  arrow: shape("M32 54 V12 M14 29 L32 11 L50 29"),
  bell:
    shape("M14 45 C19 40 17 22 22 17 C27 11 37 11 42 17 C47 22 45 40 50 45 Z", SUN) +
    shape("M27 51 C28 56 36 56 37 51"),
  book: shape(BOOK, SKY) + shape("M32 20 V52"),
  box:
    shape("M8 22 L32 10 L56 22 V46 L32 58 L8 46 Z", "#8CCBC4") +
    shape("M8 22 L32 34 L56 22 M32 34 V58 M20 16 L44 28"),
  camera: shape("M22 20 L26 12 H38 L42 20") + box(8, 20, 48, 34, SKY) + disc(32, 37, 10, CREAM),
  cake:
    box(12, 34, 40, 20, PINK) +
    shape("M12 42 C17 47 22 47 25 42 C29 47 35 47 39 42 C42 47 47 47 52 42 M32 34 V20") +
    shape("M32 8 C27 14 29 18 32 18 C35 18 37 14 32 8 Z", SUN),
  caution: shape("M32 9 L57 53 H7 Z", SUN) + shape("M32 25 V38") + dot(32, 46),
  check: disc(32, 32, 25, LEAF) + shape("M20 33 L29 42 L45 23"),
  clap:
    shape(
      "M20 54 C10 44 10 36 15 31 L29 15 C33 12 37 17 34 20 L40 15 C44 13 47 18 44 21 L47 21 C51 22 51 26 48 29 L34 48 C31 53 26 57 20 54 Z",
      SUN,
    ) + shape("M14 10 L18 16 M25 6 V12 M7 19 L13 22"),
  coin:
    disc(32, 32, 24, SUN) +
    disc(32, 32, 17, "#FFED90") +
    shape("M32 41 C22 34 23 26 27 25 C30 25 32 27 32 29 C32 27 34 25 37 25 C41 26 42 34 32 41 Z", CORAL),
  confetti:
    shape("M10 55 L22 24 L41 43 Z", LILAC) +
    shape("M30 20 C34 16 31 12 35 8 M45 34 C49 30 53 33 57 29 M38 26 L48 16") +
    dot(44, 9) +
    dot(55, 18) +
    dot(22, 12) +
    dot(53, 42),
  empty:
    disc(27, 37, 21, CREAM) +
    dot(20, 33) +
    dot(34, 33) +
    shape("M18 43 C22 49 32 49 36 43 M52 6 V22 M44 14 H60"),
  gift:
    box(10, 28, 44, 28, CORAL) +
    box(7, 18, 50, 11, PINK) +
    shape("M32 18 V56 M32 18 C22 18 17 6 26 7 C31 8 32 18 32 18 C32 18 33 8 38 7 C47 6 42 18 32 18 Z", SUN),
  headphones:
    shape("M11 42 V33 C11 5 53 5 53 33 V42") + box(7, 36, 12, 19, CORAL, 5) + box(45, 36, 12, 19, CORAL, 5),
  heart: shape(HEART, CORAL),
  lightbulb:
    shape("M24 44 C24 38 15 35 15 24 C15 3 49 3 49 24 C49 35 40 38 40 44 Z", SUN) +
    shape("M25 50 H39 M28 56 H36 M32 44 V30"),
  lock: disc(32, 32, 25, CREAM) + box(20, 28, 24, 18, SUN) + shape("M24 28 V23 A8 8 0 0 1 40 23 V28"),
  menu: shape("M10 18 H54 M10 32 H54 M10 46 H40"),
  microphone: box(23, 8, 18, 30, LILAC, 9) + shape("M14 30 C14 53 50 53 50 30 M32 47 V56 M22 56 H42"),
  pizza:
    shape("M6 16 C22 8 42 8 58 16 L32 58 Z", SUN) +
    shape("M6 16 C22 8 42 8 58 16 L54 23 C40 16 24 16 10 23 Z", CORAL) +
    disc(27, 29, 4, CORAL) +
    disc(39, 31, 4, CORAL) +
    disc(32, 43, 3.5, CORAL),
  sparkle:
    shape("M28 8 L33 26 L51 31 L33 36 L28 54 L23 36 L5 31 L23 26 Z", SUN) +
    shape("M50 8 L52 15 L59 17 L52 19 L50 26 L48 19 L41 17 L48 15 Z", PINK),
  star: shape(STAR, SUN),
  tag: shape("M10 12 H32 L55 35 L34 56 L10 33 Z", SKY) + dot(20, 22, 3.5),
  tote:
    shape("M12 24 H52 L48 56 H16 Z", CREAM) +
    shape("M22 30 V18 C22 6 42 6 42 18 V30") +
    shape("M32 50 C24 44 25 38 28 37 C31 37 32 39 32 41 C32 39 33 37 36 37 C39 38 40 44 32 50 Z", CORAL),
  trophy:
    shape("M20 9 H44 V24 C44 40 20 40 20 24 Z", SUN) +
    shape("M20 14 H9 C9 25 14 29 21 29 M44 14 H55 C55 25 50 29 43 29 M32 36 V46 M22 55 C22 47 42 47 42 55 Z"),
  wave: shape("M6 32 H14 L20 16 L28 50 L36 12 L44 46 L50 32 H58"),
};

/** Words in a file's name that say what it should show; the first match wins. */
const MEANINGS: [RegExp, string][] = [
  [/lock/i, "lock"],
  [/check|complete|\bok\b/i, "check"],
  [/to_top|arrow/i, "arrow"],
  [/menu/i, "menu"],
  [/camera|photo/i, "camera"],
  [/bulb/i, "lightbulb"],
  [/hand|clap/i, "clap"],
  [/confetti|tada|parrot|disco/i, "confetti"],
  [/sparkle|burst/i, "sparkle"],
  [/tear/i, "Emotional"],
  [/heart|love|known/i, "heart"],
  [/smil|happy/i, "Happy"],
  [/lol/i, "LOL"],
  [/emotion/i, "Emotional"],
  [/coin|earning/i, "coin"],
  [/audio|headphone|quickstyle/i, "headphones"],
  [/pizza/i, "pizza"],
  [/trlk|rdlk|podcast|tourlark/i, "microphone"],
  [/gift|present|holiday/i, "gift"],
  [/birthday|cake/i, "cake"],
  [/notif|bell/i, "bell"],
  [/caution|alert|cancel|account/i, "caution"],
  [/tag|price/i, "tag"],
  [/tote|bag/i, "tote"],
  [/vote|yrvn|plumet|trophy|boss/i, "trophy"],
  [/crate|box/i, "box"],
  [/tbr|book|series|read|page|choice/i, "book"],
];

const iconFor = (name: string) =>
  icons[name] ?? icons[MEANINGS.find(([words]) => words.test(name))?.[1] ?? "star"]!;

/** An icon to be placed in a drawing of any size. */
export const iconAt = (name: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 64})" stroke="${INK}" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round">${iconFor(name)}</g>`;
