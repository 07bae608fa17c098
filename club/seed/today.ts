import type { AppFeature, FeatureName } from "@/types";
import type { ClubState, Experiment } from "../state";
import { standings } from "./standings";

/** What the real club has on at present, one name a line. */
const features: FeatureName[] = [
  "Audio Books",
  "Audiobooks 3.0",
  "Listen screen",
  "Listen TRLK",
  "Listen podcasts",
  "Show TRLK Search",
  "Addons",
  "Swag shop",
  "Loyalty Tier",
  "Dynamic home",
  "DH Reactions",
  "Reading Challenge 2025",
  "Rate Guidelines",
  "Tier 1 RC Redemption 2024",
  "Tier 2 RC Redemption 2024",
  "Tier 1 RC Redemption 2025",
  "Tier 2 RC Redemption 2025",
  "YRVN 2024",
  "FYI Indicator",
  "New PES Questions - App",
  "Lit mag subscription - in box entry point on PDP",
  "Lit mag subscription - upsell entry point post shipment + all books card",
  "Audiobook Post Cycle Response Surveys",
  "Birthday Popup",
  "True North",
  "True North gifting",
  "Raf Challenge",
];

/** Off for Canadians, who have no "Listen" tab to hear audiobooks in. */
const americanOnly: FeatureName[] = ["Audio Books", "Audiobooks 3.0"];

const isOn = (feature: FeatureName): AppFeature => ({
  feature,
  status: "Active",
  ios: true,
  android: true,
  population: americanOnly.includes(feature) ? "US" : "All",
});

const KEY = 3;
const ALL = { low: -1, high: 70_000, variant: 1 };

/** The number by which the app finds a member's bucket in an experiment. */
const placeOf = (email: string) => {
  const id = 1000 + standings.findIndex((standing) => standing.email === email);
  return Number(BigInt(KEY) ** BigInt(id) % 65_537n);
};

const experiment = (id: number, buckets = [ALL]): Experiment => ({
  id,
  type: "loggedin",
  expKey: KEY,
  buckets,
});

/** Buckets for everybody but one member: the bounds of a bucket aren't part of it. */
const allBut = (email: string) => {
  const place = placeOf(email);
  return [
    { ...ALL, high: place },
    { ...ALL, low: place },
  ];
};

/**
 * Today's club, which `npm start` opens. Walks start without features and experiments, and turn on those that they
 * need.
 */
export const todaysClub: Pick<ClubState, "appFeatures" | "experiments"> = {
  appFeatures: features.map(isOn),
  // Experiment 118 hides the purchase sheet on the pages of hardcovers, for all but one member.
  experiments: [experiment(118, allBut("friend@example.com")), experiment(131), experiment(158)],
};
