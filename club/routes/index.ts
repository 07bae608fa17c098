/*
 * Puts the handlers of every area on the one app. routes makes four empty routers, passes them to
 * each area together with the club, and then mounts each router under its own prefix. Since all
 * areas get the same club object, a change made by one is seen by the others.
 */
import { Hono } from "hono";
import type { Club } from "../club";
import { accountRoutes } from "./account";
import { awardRoutes } from "./award";
import { boxRoutes } from "./box";
import { catalogueRoutes } from "./catalogue";
import { commerceRoutes } from "./commerce";
import { downloadRoutes } from "./downloads";
import { giftRoutes } from "./gifts";
import { historyRoutes } from "./history";
import { homeRoutes } from "./home";
import { listeningRoutes } from "./listening";
import { magazineRoutes } from "./magazine";
import { messageRoutes } from "./messages";
import { planRoutes } from "./plans";
import { podcastRoutes } from "./podcasts";
import { promoRoutes } from "./promos";
import { quoteRoutes } from "./quotes";
import { sessionRoutes } from "./session";
import { shelfRoutes } from "./shelf";
import { storeRoutes } from "./store";
import { surveyRoutes } from "./surveys";

/** One router for each version of the club's addresses, and one for the payment service beside it. */
export interface Routers {
  v0: Hono;
  v1: Hono;
  /**
   * Areas leave out the prefix: "/gift" on this router answers at /api/v2/rdvn/gift.
   */
  v2: Hono;
  /**
   * Mounted outside /api, so "/commerce" answers at /svc/commerce.
   */
  svc: Hono;
  club: Club;
}

/** In alphabetical order, which doesn't matter: no two handle the same endpoint. */
const areas: ((routers: Routers) => void)[] = [
  accountRoutes,
  awardRoutes,
  boxRoutes,
  catalogueRoutes,
  commerceRoutes,
  downloadRoutes,
  giftRoutes,
  historyRoutes,
  homeRoutes,
  listeningRoutes,
  magazineRoutes,
  messageRoutes,
  planRoutes,
  podcastRoutes,
  promoRoutes,
  quoteRoutes,
  sessionRoutes,
  shelfRoutes,
  storeRoutes,
  surveyRoutes,
];

export const routes = (app: Hono, club: Club) => {
  const routers: Routers = {
    v0: new Hono(),
    v1: new Hono(),
    v2: new Hono(),
    svc: new Hono(),
    club,
  };
  // Has to run before the mounting below, because Hono copies a router's handlers when route is
  // called. One added later would not answer.
  for (const answer of areas) answer(routers);
  app.route("/api/v0", routers.v0);
  app.route("/api/v1", routers.v1);
  app.route("/api/v2/rdvn", routers.v2);
  app.route("/svc", routers.svc);
};
