/*
 * Builds the `expo` global for an app that runs without a phone. Modules are created on first
 * access from the small table here, wrapped so that functions missing from it do nothing. Network
 * requests, stored secrets and build settings all come from the `Native` object passed in, so
 * whoever holds that object shares this state with the app.
 */
import { randomUUID } from "node:crypto";
import { expo as config } from "../../app.json";
import type { Native } from "./native";
import { nativeObject } from "./nativeObject";

/** The base class of the packages' native objects. It never emits an event. */
class SharedObject {
  addListener() {
    return { remove: () => {} };
  }
  removeListener() {}
  removeAllListeners() {}
  emit() {}
  release() {}
}

/** The native half of the app's `fetch`. */
const network = ({ ask }: Native) => {
  class NativeResponse extends SharedObject {
    /**
     * Until a request has started, this empty response answers with status 200 and no headers.
     */
    answer = new Response();
    get _rawHeaders() {
      return [...this.answer.headers];
    }
    get status() {
      return this.answer.status;
    }
    text() {
      return this.answer.text();
    }
  }
  class NativeRequest extends SharedObject {
    /**
     * The request gets the response object up front and fills it in `start`, so the app reads
     * status, headers and text from there once `start` has resolved.
     */
    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(address: string, { method, headers }: RequestInit, body: Uint8Array | null) {
      // The bytes are copied into a `Uint8Array` of this realm, as the app's code may run in
      // another one. A null body stays null.
      this.response.answer = await ask(address, { method, headers, body: body && new Uint8Array(body) });
    }
    cancel() {}
  }
  return { NativeRequest, NativeResponse };
};

const createModules = (native: Native): Record<string, object> => ({
  ExpoApplication: { nativeApplicationVersion: config.version },
  ExpoDevice: { manufacturer: "", modelName: "Phone" },
  ExpoFetchModule: network(native),
  ExpoFontLoader: { loadAsync: async () => {}, getLoadedFonts: () => [] },
  ExpoLocalization: {
    getLocales: () => [{ languageTag: "en-US", languageCode: "en", regionCode: "US" }],
    getCalendars: () => [{ timeZone: "America/New_York" }],
  },
  ExponentConstants: { manifest: JSON.stringify({ ...config, extra: native.buildSettings }) },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => native.secrets.get(key) ?? null,
    // The value comes before the key here, the reverse of `Map.set`.
    setValueWithKeyAsync: async (value: string, key: string) => void native.secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void native.secrets.delete(key),
  },
});

/** The global `expo`, through which Expo's packages find their native modules. */
export const createExpo = (native: Native) => {
  const own = createModules(native);
  // Keeps each module after its first lookup, so that repeated lookups return the same object.
  const open = new Map<unknown, object>();
  const moduleOf = (_: object, name: string | symbol) => {
    // A module that the build lacks reads as undefined, as a missing property would.
    if (typeof name === "symbol" || !native.hasModule(name)) return undefined;
    // `Object.assign` ignores undefined, so a module of the build without an entry in the table
    // still becomes an object with the base class's methods.
    if (!open.has(name)) open.set(name, nativeObject(Object.assign(new SharedObject(), own[name])));
    return open.get(name);
  };
  return {
    EventEmitter: SharedObject,
    NativeModule: SharedObject,
    SharedObject,
    SharedRef: SharedObject,
    modules: new Proxy({}, { get: moduleOf }),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    installOnUIRuntime: () => {},
    uuidv4: randomUUID,
    cacheDir: "file:///cache/",
    documentsDir: "file:///documents/",
  };
};
