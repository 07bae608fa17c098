import { existsSync, readdirSync, readFileSync } from "node:fs";
import { extname, join } from "node:path";
import { dependencies } from "../../package.json";

const languages: Record<string, string[]> = {
  ios: [".swift", ".m", ".mm", ".h", ".cpp"],
  android: [".kt", ".java", ".h", ".cpp"],
};

/**
 * The packages whose native code is in a phone's build: those in package.json, and others that Expo links by itself.
 */
const linkedPackages = () => {
  const installed = readdirSync("node_modules").flatMap((name) =>
    name.startsWith("@") ? readdirSync(join("node_modules", name)).map((part) => `${name}/${part}`) : name,
  );
  return installed
    .filter(
      (name) => name in dependencies || existsSync(join("node_modules", name, "expo-module.config.json")),
    )
    .map((name) => join("node_modules", name));
};

/** A native module is registered by a name in quotes or, on iPhones, by its class name without "RCT". */
const registered =
  /(?:ame|AME|@ExpoModule)[:\w ]*[=(] ?"(\w+)"|RCT_EXPORT_MODULE\((?:RCT)?(\w+)|(?:@implementation|class) (?:RCT)?(\w+)/g;

/** The names of all native modules in this phone's build. The pattern also finds other names, which do no harm. */
export const nativeModuleNames = (platform: string) => {
  const names = new Set<string | undefined>();
  for (const folder of linkedPackages()) {
    for (const file of readdirSync(folder, { recursive: true, encoding: "utf8" })) {
      if (!languages[platform]?.includes(extname(file))) continue;
      const source = readFileSync(join(folder, file), "utf8");
      for (const [, text, exported, named] of source.matchAll(registered))
        names.add(text ?? exported ?? named);
    }
  }
  return names;
};
