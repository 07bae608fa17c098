import type { StyleProp, TextStyle } from "react-native";
import { P1 } from "@/ui/elements/text";
import { htmlToReact, parseHtmlTree } from "@/ui/elements/text/richText";

type EpisodeDescriptionProps = { html: string | null; lines?: number; custom?: StyleProp<TextStyle> };

export const EpisodeDescription = ({ html, lines, custom }: EpisodeDescriptionProps) => (
  <P1 custom={custom} truncationOptions={{ numberOfLines: lines }}>
    {/* The empty style lets the texts inherit font and size from `P1`. */}
    {parseHtmlTree(htmlToReact(html ?? "")[0], undefined, {})}
  </P1>
);
