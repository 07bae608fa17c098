import type { AppFeature } from "@/types";
import { visitor } from "../identity";
import type { Routers } from ".";

/** The club's settings, months and switches: all open to visitors. */
export const storeRoutes = ({ v0, v1, club }: Routers) => {
  v0.get("/store", (c) => c.json(club.state.store));
  v1.get("/store", (c) => {
    const fields = c.req.query("getFields");
    const settings: Record<string, unknown> = { ...club.state.store };
    if (fields === undefined) return c.json(settings);
    return c.json(Object.fromEntries(fields.split(",").map((field) => [field, settings[field]])));
  });
  v1.get("/tranche/:id", (c) =>
    c.json({ id: Number(c.req.param("id")), name: `${club.currentCycle.label} shipments`, cutoffDay: 6 }),
  );
  v1.get("/cycle", (c) => c.json(club.state.cycles));
  v1.get("/cycle/:id", (c) => c.json(club.cycle(Number(c.req.param("id")))));
  v1.get("/app_feature", (c) => {
    const country = visitor(c, club)?.account.countryCode;
    // The app itself checks only the device's country. With an American browser, a Canadian member would be offered
    // what the club then refuses.
    const isFor = ({ population = "All" }: AppFeature) =>
      !country || population === "All" || population === country;
    return c.json(club.state.appFeatures.filter(isFor));
  });
  v1.get("/experiment", (c) => c.json(club.state.experiments));
  v1.get("/analytics", (c) => c.json(club.state.analytics));
  v1.post("/klaviyo/track/:list", (c) => c.json({ ok: true }));
};
