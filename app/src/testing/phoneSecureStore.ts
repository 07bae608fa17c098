/** The key store of an Android phone, and the entries encrypted with its keys, as expo-secure-store treats them. */
type Key = { isDamaged: boolean };
type Entry = { value: string; key: Key; isDamaged: boolean };
type Options = { keychainService?: string };

const keys = new Map<string, Key>();
const entries = new Map<string, Entry>();
let failures = 0;

const service = ({ keychainService = "key_v1" }: Options = {}) => keychainService;
const nameOf = (key: string, options?: Options) => `${service(options)}-${key}`;

const keyFor = (options: Options | undefined, code: string) => {
  const key = keys.get(service(options));
  if (failures > 0 || key?.isDamaged) {
    failures = Math.max(0, failures - 1);
    throw Object.assign(new Error("Failed to obtain information about key"), { code });
  }
  return key;
};

export const keyStore = {
  /** As after a restored backup. */
  loseKeys: () => keys.clear(),
  damageKeys: () => {
    for (const key of keys.values()) key.isDamaged = true;
  },
  damageEntries: () => {
    for (const entry of entries.values()) entry.isDamaged = true;
  },
  /** Makes the next reads and writes fail, whatever their key. */
  failNext: (times: number) => {
    failures = times;
  },
};

export const getItemAsync = async (name: string, options?: Options) => {
  const entry = entries.get(nameOf(name, options));
  if (!entry) return null;
  if (entry.isDamaged) throw Object.assign(new Error("Could not parse"), { code: "ERR_DECRYPT" });
  if (keyFor(options, "ERR_DECRYPT") === entry.key) return entry.value;
  // An entry whose key is gone is deleted.
  entries.delete(nameOf(name, options));
  return null;
};

export const setItemAsync = async (name: string, value: string, options?: Options) => {
  const key = keyFor(options, "ERR_ENCRYPT") ?? { isDamaged: false };
  keys.set(service(options), key);
  entries.set(nameOf(name, options), { value, key, isDamaged: false });
};

/** Needs no key, and deletes none. */
export const deleteItemAsync = async (name: string, options?: Options) => {
  entries.delete(nameOf(name, options));
};
