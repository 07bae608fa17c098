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

/** Gets it ahead of time, after everything else that the page waits for. */
export const prefetchSharedFile = () => {
  const link = sharedFile();
  if (link) link.rel = "prefetch";
};

let shared: Promise<void> | undefined;

/**
 * What several late files share lies in one file of its own, which comes before the first of them, not before the
 * first screen. A part that only such files hold lies in it whole, and has none of its own for the bundler to ask for.
 */
export const fetchSharedFile = async () => {
  const address = sharedFile()?.href;
  if (!address) return;
  shared ??= run(address);
  try {
    await shared;
  } catch (error) {
    // The next file asks again.
    shared = undefined;
    throw error;
  }
};

/** Has the bundler's loader wait for it. */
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
