/*
 * Shows a description cut to 4 lines, with a link that switches between that and a limit of 100;
 * it starts folded on each mount.
 */
import { useState } from "react";
import { Link } from "@/ui/elements/navigation/Link";
import { EpisodeDescription } from "./EpisodeDescription";

export const FoldedDescription = ({ html }: { html: string | null }) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <EpisodeDescription html={html} lines={isOpen ? 100 : 4} />
      <Link size={16} top={8} accessibilityRole="button" onPress={() => setIsOpen(!isOpen)}>
        {isOpen ? "See less" : "See more"}
      </Link>
    </>
  );
};
