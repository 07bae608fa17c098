/**
 * `visit.ts ios BUNDLE` starts a release bundle in Node, as a visitor and as a member, and opens one more page. All
 * JavaScript is real, React's renderer for phones and the packages' own included, and so are the local club's answers;
 * native code is not: views are kept but not laid out, nothing moves, and native modules do only what these pages need.
 */
import { readFileSync } from "node:fs";
import vm from "node:vm";
import { createApp } from "../../club/app";
import type { Native } from "./native";
import { nativeModuleNames } from "./nativeModuleNames";
import { startApp } from "./startApp";
import { createViews } from "./views";

/** Long enough for a busy machine. */
const PATIENCE_MS = 180_000;

interface Visit {
  who: string;
  email?: string;
  /** A text of the first page, the text or label of a control there, and a text of the page that it opens. */
  way: [first: string, control: string, next: string];
}

const visits: Visit[] = [
  { who: "visitor", way: ["Get started", "Get Started Button", "First things first."] },
  { who: "member", email: "member@example.com", way: ["June books", "The Salt Road", "Synopsis"] },
];

const errors = new Set<string>();
const report = (error: unknown) => {
  // `instanceof Error` would be false: the app's context has an `Error` class of its own.
  const text = (error as Error | undefined)?.stack ?? error;
  errors.add(String(text).split("\n").slice(0, 10).join("\n"));
};
process.on("unhandledRejection", report);
process.on("uncaughtException", report);

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Starts the app on a phone of its own, with a club of its own, opens one more page, and waits for the last response.
 */
const go = async (
  bundle: vm.Script,
  phone: Pick<Native, "platform" | "hasModule">,
  { email, way }: Visit,
) => {
  const { app, club } = createApp({ state: { today: "2025-06-10" } });
  const member = club.memberByEmail(email)?.account;
  if (member) club.state.sessions.token = member.id;
  const views = createViews();
  startApp(bundle, {
    ...phone,
    views,
    report,
    ask: async (address, request) => app.request(address, request),
    buildSettings: { APP_API_HOST: "http://club/", STATIC_ASSET_HOST: "http://club/static/" },
    // A member's sign-in is still there from an earlier run.
    secrets: new Map(member && [["token", "token"]]),
    texts: new Map(member && [["accountId", String(member.id)]]),
  });

  const until = async (isSo: () => boolean, what: string) => {
    const limit = Date.now() + PATIENCE_MS;
    while (!errors.size && !isSo()) {
      if (Date.now() > limit) report(`${what}. The page says: ${views.texts().join(" | ")}`);
      await pause(50);
    }
  };
  const [first, control, next] = way;
  await until(() => views.texts().includes(first), `"${first}" never appeared`);
  await until(() => views.press(control), `There is no "${control}" to press`);
  await until(() => views.texts().includes(next), `"${next}" never appeared after "${control}" was pressed`);
  // Waits for the last responses, which may still cause an error.
  let asked = 0;
  const isQuiet = () => {
    const before = asked;
    asked = club.requests.length;
    return before === asked && club.requests.every(({ status }) => status);
  };
  await until(isQuiet, "The app asks without end, or the club never answers");
};

const visitAll = async () => {
  const [platform = "", file = ""] = process.argv.slice(2);
  const bundle = new vm.Script(readFileSync(file, "utf8"), { filename: "bundle" });
  const names = nativeModuleNames(platform);
  for (const visit of visits) {
    console.log(`Starting on ${platform} as a ${visit.who}`);
    await go(bundle, { platform, hasModule: (name) => names.has(name) }, visit);
    if (errors.size) return;
  }
};

const end = () => {
  console.log([...errors].join("\n\n"));
  process.exit(errors.size ? 1 : 0);
};

void visitAll().catch(report).then(end);
