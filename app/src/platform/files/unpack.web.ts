/**
 * Unpacks a zip archive in memory, piece by piece, into blobs by their paths. The callbacks put an
 * error into `failure`, and the reading loop throws it after the push that caused it. A path such
 * as `Salt/../a` counts as outside `Salt`.
 */
const isInside = (name: string, folder: string) => {
  const [first, ...rest] = name.split("/");
  return first === folder && rest.length > 0 && rest.every((part) => part && part !== "." && part !== "..");
};

/** The files of an archive by their paths. Fails when it is damaged or holds anything outside the folder. */
export const unpack = async (archive: Blob, folder: string) => {
  const { Unzip, UnzipInflate } = await import("fflate");
  const files = new Map<string, Blob>();
  let failure: Error | undefined;
  const unzip = new Unzip((entry) => {
    if (entry.name.endsWith("/")) return;
    if (!isInside(entry.name, folder)) {
      failure = new Error("The archive holds files of another folder");
      return;
    }
    const pieces: BlobPart[] = [];
    entry.ondata = (error, piece, isLast) => {
      if (error) failure = error;
      else pieces.push(piece as Uint8Array<ArrayBuffer>);
      if (isLast) files.set(entry.name, new Blob(pieces));
    };
    entry.start();
  });
  unzip.register(UnzipInflate);
  const reader = archive.stream().getReader();
  for (;;) {
    const { done, value } = await reader.read();
    // The last read brings no value, so an empty piece carries the mark of the end.
    unzip.push(value ?? new Uint8Array(), done);
    if (failure) throw failure;
    if (done) return files;
  }
};
