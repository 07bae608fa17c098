import { Hono } from "hono";
import { compress } from "hono/compress";
import { cors } from "hono/cors";
import { HTTPException } from "hono/http-exception";
import { Club } from "./club";
import { controls } from "./controls";
import { appFiles } from "./files";
import { sendClaims } from "./identity";
import { logRequests } from "./requestLog";
import { routes } from "./routes";
import { followRules } from "./rules";
import type { ClubState } from "./state";
import { staticFiles } from "./static";
import { website } from "./website";

export interface ClubOptions {
  /** The folder of the built app; without it only the API and the pictures are served. */
  dist?: string;
  /** Merged into the seed, also after every reset. */
  state?: Partial<ClubState>;
  /** Compresses responses, as a host on the network does. On this machine that would only take time. */
  isCompressed?: boolean;
}

const isLoopback = (origin: string) => /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(origin);

export const createApp = ({ dist, state, isCompressed }: ClubOptions = {}) => {
  const club = new Club(state);
  const app = new Hono({ strict: false });

  app.onError((error, c) => {
    if (error instanceof HTTPException) return c.text(error.message, error.status);
    if (error instanceof SyntaxError || error instanceof URIError)
      return c.text("The request is not readable.", 400);
    console.error(error);
    return c.text("The club stumbled.", 500);
  });

  if (isCompressed) app.use(compress());
  // The page may come from another port of this machine: from the development server, or from a second club.
  app.use(
    cors({
      origin: (origin) => (isLoopback(origin) ? origin : null),
      credentials: true,
      allowHeaders: ["content-type", "authorization", "x-rdvn-platform", "x-rdvn-app-version", "timezone"],
      allowMethods: ["GET", "POST", "PUT", "PATCH", "DELETE"],
    }),
  );
  app.route("/_club", controls(club));
  for (const path of ["/api/*", "/svc/*"])
    app.use(path, logRequests(club), followRules(club), sendClaims(club));
  routes(app, club);
  app.get("/static/*", followRules(club), staticFiles(club));
  app.get("/website", website);
  app.all("/api/*", (c) => c.text("Not found", 404));
  app.all("/svc/*", (c) => c.text("Not found", 404));
  app.get("*", appFiles(dist));

  return { app, club };
};
