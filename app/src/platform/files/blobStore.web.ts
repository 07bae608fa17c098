const NAME = "files";

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let opening: Promise<IDBDatabase> | undefined;

const open = () => {
  const request = indexedDB.open(NAME, 1);
  request.onupgradeneeded = () => request.result.createObjectStore(NAME);
  return settled(request);
};

const store = async (mode: IDBTransactionMode) => {
  opening ??= open().catch((error) => {
    opening = undefined;
    throw error;
  });
  return (await opening).transaction(NAME, mode).objectStore(NAME);
};

/** Runs the changes in one transaction: either all are saved or none. */
const change = async (make: (files: IDBObjectStore) => void) => {
  const files = await store("readwrite");
  const { transaction } = files;
  await new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error ?? new Error("The files could not be kept"));
    make(files);
  });
};

/** "0" follows "/" in the character table, so this range holds every path inside the folder. */
const inside = (folder: string) => IDBKeyRange.bound(`${folder}/`, `${folder}0`, false, true);

/** Files by their paths. */
export const blobStore = {
  get: async (path: string): Promise<Blob> => {
    const blob = await settled<Blob | undefined>((await store("readonly")).get(path));
    if (!blob) throw new Error("There is no such file");
    return blob;
  },
  has: async (path: string) => (await settled((await store("readonly")).count(path))) > 0,
  /** Every path in the folder. */
  pathsIn: async (folder: string) =>
    (await settled((await store("readonly")).getAllKeys(inside(folder)))).map(String),
  put: (path: string, blob: Blob) => change((files) => void files.put(blob, path)),
  /** Replaces everything that the folder held. */
  replaceFolder: (folder: string, blobs: Map<string, Blob>) =>
    change((files) => {
      files.delete(inside(folder));
      for (const [path, blob] of blobs) files.put(blob, path);
    }),
  delete: (path: string) =>
    change((files) => {
      files.delete(path);
      files.delete(inside(path));
    }),
};
