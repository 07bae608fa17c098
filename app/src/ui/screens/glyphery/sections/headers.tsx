/*
 * Builds the "Headers" section with one demo, whose text control fills in the count, so that "6"
 * is shown as "6 selections".
 */
import { BnbHeader } from "@/ui/elements/text/Headers";
import { demo, type Section, text } from "../demo";

const BnbHeaders = demo({
  value: "bnbHeader",
  label: "BNB Header",
  name: "BnbHeader",
  path: "elements/text/Headers",
  about: "The header on the pages of the month’s selections.",
  rows: [{ count: text("number of selections", "6") }],
  Live: ({ count }) => <BnbHeader>{`${count} selections`}</BnbHeader>,
});

export const headers: Section = { title: "Headers", demos: [BnbHeaders] };
