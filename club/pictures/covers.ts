import { titles } from "../seed/books";
import { pick, randomFrom } from "../seed/random";
import { lettering } from "./lettering";
import { lookNames, looks } from "./looks";
import { attributes, DISPLAY, escaped, SANS, svg } from "./render";
import { toneNames, tones } from "./tones";

export interface Cover {
  title: string;
  author: string;
  look?: string;
  tone?: string;
}

const composed = ({ title, author, look, tone }: Cover) => {
  const random = randomFrom(title);
  const colors = tones[tone ?? pick(toneNames, random)]!;
  const {
    art,
    title: set,
    author: name,
    isUppercase,
  } = looks[look ?? pick(lookNames, random)]!(colors, random);
  const x = name.x + { start: 0, middle: name.width / 2, end: name.width }[name.anchor];
  const byline = `<text x="${x}" y="${name.y + 14}" font-size="${name.height}" text-anchor="${name.anchor}" fill="${name.color}" letter-spacing="0.6" ${attributes({ family: SANS, weight: 500 })}>${escaped(author)}</text>`;
  return art + lettering(isUppercase ? title.toUpperCase() : title, set) + byline;
};

/** A spine of light along the fold makes a flat drawing look bound. */
const FOLD =
  '<defs><linearGradient id="fold"><stop offset="0" stop-opacity=".22"/><stop offset=".5" stop-opacity="0"/><stop offset="1" stop-color="#fff" stop-opacity=".14"/></linearGradient></defs><rect width="14" height="600" fill="url(#fold)"/>';

export const bookCover = (cover: Cover) => svg(400, 600, composed(cover) + FOLD);

/** A cover with its shadow, to be laid into a larger picture; its middle lies at the given point. */
export const placed = (cover: string, x: number, y: number, width: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><rect x="${-width / 2 + 8}" y="${-width * 0.75 + 10}" width="${width}" height="${width * 1.5}" rx="4" opacity=".18"/>${cover.replace("<svg ", `<svg x="${-width / 2}" y="${-width * 0.75}" `).replace(/width="400" height="600"/, `width="${width}" height="${width * 1.5}"`)}</g>`;

/** The wide rendition: the book by itself, in front of its own colour. */
export const floatingBook = (cover: Cover) => {
  const { deep } = tones[cover.tone ?? pick(toneNames, randomFrom(cover.title))]!;
  return svg(
    780,
    576,
    `<rect width="780" height="576" fill="${deep}" opacity=".25"/><rect x="238" y="52" width="324" height="486" fill="${deep}" opacity=".4"/><svg x="228" y="40" width="324" height="486" viewBox="0 0 400 600">${composed(cover)}${FOLD}</svg>`,
  );
};

/** The square rendition: the art of the book's cover behind a band with title and name. */
export const audiobookCover = (cover: Cover) => {
  const random = randomFrom(cover.title);
  const colors = tones[cover.tone ?? pick(toneNames, random)]!;
  const { art, title: written } = looks[cover.look ?? pick(lookNames, random)]!(colors, random);
  // Shows the part of the art that the cover's title leaves free.
  const offset = written.y > 300 ? 100 : -200;
  const title = lettering(cover.title, {
    x: 34,
    y: 30,
    width: 332,
    height: 106,
    font: { family: DISPLAY },
    color: "#FFFBF2",
    largest: 46,
    leading: 1,
    stand: "middle",
  });
  return svg(
    400,
    400,
    `<g transform="translate(0 ${offset})">${art}</g><rect width="400" height="186" fill="${colors.deep}"/>${title}<text x="34" y="164" font-size="16" fill="#FFFBF2" ${attributes({ family: SANS, weight: 500 })}>${escaped(cover.author)}</text>`,
  );
};

/** A book's art without its letters, a little darker if asked. */
export const artOf = ({ title, look, tone }: Cover, shade = 0) => {
  const random = randomFrom(title);
  const colors = tones[tone ?? pick(toneNames, random)]!;
  const { art } = looks[look ?? pick(lookNames, random)]!(colors, random);
  return svg(400, 600, `${art}<rect width="400" height="600" fill="${colors.deep}" opacity="${shade}"/>`);
};

/** A book's art, blurred, as the background of its cover. */
export const backdrop = (cover: Cover) =>
  svg(
    200,
    300,
    `<defs><filter id="soft" filterUnits="userSpaceOnUse" x="-40" y="-60" width="280" height="420"><feGaussianBlur stdDeviation="12"/></filter></defs><g filter="url(#soft)"><g transform="translate(-40 -60) scale(.7)">${artOf(cover)}</g></g><rect width="200" height="300" opacity=".2"/>`,
  );

const looksByTitle = new Map(titles.map(({ title, look, tone }) => [title, { look, tone }]));

/** A title's cover, with the look from its record. Other titles get a look derived from their letters. */
export const coverOf = (title: string, author: string): Cover => ({
  title,
  author,
  ...looksByTitle.get(title),
});
