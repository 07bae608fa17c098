/*
 * Lists the people who lend the club's books a voice: judges with a portrait and a role, and
 * narrators by name alone.
 */
import type { PdpJudge } from "@/types";
import { richText } from "./richText";

/**
 * The portrait's file name comes from the id, so judge 4 needs `judge4.png` and renumbering a
 * judge changes the picture.
 */
const judge = (id: number, name: string, role: string): PdpJudge => ({
  id,
  img: `judge${id}.png`,
  name,
  role: richText(role),
  website: "",
});

/** The readers who speak for the club’s books. */
export const judges = [
  judge(1, "Beatrix Oduya", "Editor, Readvane"),
  judge(2, "Emmett Larkspur", "Bookseller and reluctant cyclist"),
  judge(3, "Yuki Castellanos", "Member since the very first box"),
  judge(4, "Fiona Drummond-Abe", "Librarian, night shift"),
  judge(5, "Solomon Trask", "Critic and soup enthusiast"),
  judge(6, "Maren Holloway", "Novelist, Readvane guest reader"),
];

export const narrators = [
  "Tamsin Quaye",
  "Julian Marchbanks",
  "Rosa Delacourt",
  "Idris Penhallow",
  "Cora Winterbourne",
];
