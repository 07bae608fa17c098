/*
 * Hands out the files of bought audiobooks as one archive, one by one, or through a signed address
 * that works for a short time. The download routes go through owned, which ties the audiobook to
 * the signed-in member. signedRecording asks for no sign-in and relies on the signature instead,
 * so it must sign the same path and time as the route that gave out the address.
 */
import { createHmac, randomBytes, timingSafeEqual } from "node:crypto";
import type { Context } from "hono";
import { HTTPException } from "hono/http-exception";
import type { Club } from "../club";
import { contentOf, send } from "../content";
import { signedIn } from "../identity";
import { pictures } from "../pictures";
import { filesOf, manifestOf, PICTURE_SIZE, type Recorded, tracksOf } from "../seed/audiobooks";
import { recording } from "../sound";
import type { Product } from "../state";
import { archive } from "../zip";
import type { Routers } from ".";

/**
 * Drawn anew whenever the server starts, so addresses signed before a restart stop working.
 */
const secret = randomBytes(32);
/**
 * Ten minutes, in milliseconds like Date.now().
 */
const VALID_FOR = 10 * 60_000;

/**
 * The line break keeps path and time apart, so that no other split of the same characters gives
 * the same signature.
 */
const signature = (path: string, expires: string) =>
  createHmac("sha256", secret).update(`${path}\n${expires}`).digest("hex");

/**
 * Call this only for a product that has an audiobook; owned checks that first.
 */
const recorded = ({ audiobook, authors = [] }: Product): Recorded => ({ ...audiobook!, authors });

/** The audiobook that has this digital asset. */
export const audiobookOf = ({ state }: Club, assetId: number | string): Product | undefined =>
  Object.values(state.products).find(
    ({ productType, audiobook }) => productType === "audiobook" && String(audiobook?.id) === String(assetId),
  );

/** A chapter's sound file. The address must be signed by the club, and not expired. */
export const signedRecording = (club: Club) => (c: Context) => {
  // The signature was made over the plain path, so escapes such as %20 are undone before
  // comparing.
  const path = decodeURIComponent(c.req.path);
  const { expires = "", signature: given = "" } = c.req.query();
  const [held, wanted] = [given, signature(path, expires)].map((text) => Buffer.from(text));
  // timingSafeEqual throws when the lengths differ, so they are compared first.
  const isSigned = held!.length === wanted!.length && timingSafeEqual(held!, wanted!);
  if (!isSigned || Number(expires) < Date.now()) return c.text("This address has expired.", 403);
  // The path starts with a slash, so "/static/recordings/12/a.wav" splits into an empty part,
  // "static", "recordings", "12" and "a.wav". The lookup below can count on the audiobook, since
  // addresses are signed only for ones that were found.
  const [, , , asset = "", filename] = path.split("/");
  const track = tracksOf(audiobookOf(club, asset)!.audiobook!).find((one) => one.filename === filename);
  if (!track) return c.text("Not found", 404);
  const { downloadBytesPerSecond: speed } = club.state;
  return send(c, recording(track.end - track.start), { "content-type": "audio/wav" }, speed);
};

/** The files of bought audiobooks: one archive, or one file after another. */
export const downloadRoutes = ({ v2, club }: Routers) => {
  const draw = pictures(club);
  const notFound = () => new HTTPException(404, { message: "We can’t find that recording in your library." });

  const owned = (c: Context) => {
    const member = signedIn(c, club);
    const product = audiobookOf(club, c.req.param("id") ?? "");
    const asset = product?.audiobook;
    // Unknown, unpublished and unbought audiobooks all get the same 404. The member's list is
    // checked against the asset's own id, because includes does not convert the text from the
    // address.
    if (!asset || asset.hasFuturePubDate || !member.audiobooks.includes(asset.id)) throw notFound();
    return recorded(product);
  };

  const picture = (path: string) => {
    const { content } = draw(path);
    // Each picture comes out at exactly PICTURE_SIZE bytes: a shorter one is filled up with zeros
    // and a longer one is cut.
    return Buffer.concat([Buffer.from(content), Buffer.alloc(PICTURE_SIZE)], PICTURE_SIZE);
  };
  const read = (book: Recorded, name: string): Buffer | undefined => {
    // Only the last part of the name counts, so a folder in front of it makes no difference.
    const file = name.split("/").at(-1)!;
    if (file === `${book.fileName}.xml`) return Buffer.from(manifestOf(book));
    if (file === book.coverImage) return picture(`audiobook_covers/${file}`);
    if (file === book.backgroundImg) return picture(`audiobook_backgrounds/${file}`);
    const track = tracksOf(book).find(({ filename }) => filename === file);
    if (!track) return undefined;
    const { size, piece } = recording(track.end - track.start);
    return piece(0, size);
  };

  v2.get("/digitalAssetPurchase/audiobook/:id", (c) => {
    const book = owned(c);
    const { isZip, fileName = "" } = c.req.query();
    const speed = club.state.downloadBytesPerSecond;
    if (isZip === "true") {
      // All files are read into memory before the archive is made. Every name that filesOf lists
      // must be one that read knows.
      const packed = archive(filesOf(book).map(({ name }) => ({ name, bytes: read(book, name)! })));
      return send(c, contentOf(packed), { "content-type": "application/zip" }, speed);
    }
    const file = read(book, fileName);
    if (!file) throw notFound();
    const type = fileName.endsWith(".xml") ? "application/xml" : "application/octet-stream";
    return send(c, contentOf(file), { "content-type": type }, speed);
  });

  v2.get("/digitalAssetPurchase/signedUrl/:id", (c) => {
    const book = owned(c);
    const track = tracksOf(book).find(({ filename }) => filename === c.req.query("fileName"));
    if (!track) throw notFound();
    const path = `/static/recordings/${book.id}/${track.filename}`;
    const expires = String(Date.now() + VALID_FOR);
    return c.text(
      `${new URL(c.req.url).origin}${path}?expires=${expires}&signature=${signature(path, expires)}`,
    );
  });
};
