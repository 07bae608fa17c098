type LoadFile = (path: string) => Promise<void>;

const run = (address: string) =>
  new Promise<void>((resolve, reject) => {
    const script = document.createElement("script");
    script.src = address;
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      reject(new Error("The shared file did not load"));
    };
    document.head.append(script);
  });

/** The page names the file (see buildWeb), and a browser fetches nothing for a link without a `rel`. */
const sharedFile = () => document.querySelector<HTMLLinkElement>("link[data-shared]");

/** Prefetches the shared file, after everything else that the page waits for. */
export const prefetchSharedFile = () => {
  const link = sharedFile();
  if (link) link.rel = "prefetch";
};

let shared: Promise<void> | undefined;

/**
 * Loads the code that several late files share, before the first of them and not with the first screen. A late part
 * that only such files import is bundled into it: the bundler's loader never runs for that part, so `lateFile` calls
 * this function too.
 */
export const fetchSharedFile = async () => {
  const address = sharedFile()?.href;
  if (!address) return;
  shared ??= run(address);
  try {
    await shared;
  } catch (error) {
    // Lets the next late file retry.
    shared = undefined;
    throw error;
  }
};

/** Makes the bundler's loader fetch the shared file before any late file. */
export const fetchSharedFileFirst = () => {
  let loadFile: LoadFile | undefined;
  const loadBoth: LoadFile = async (path) => {
    await fetchSharedFile();
    await loadFile?.(path);
  };
  // The bundler's own loader is set later, when the first module asks for it.
  Object.defineProperty(globalThis, "__loadBundleAsync", {
    get: () => loadBoth,
    set: (load: LoadFile) => {
      loadFile = load;
    },
  });
};
