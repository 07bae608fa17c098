import { StyleSheet, View } from "react-native";
import type { DHCard, DHLink } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { P1 } from "@/ui/elements/text";
import { CardLinks } from "./CardLinks";

/**
 * Handles a press on a card: on a link of its list, on its single link (given as text), or on the card itself ("pill").
 */
export type GoTo = (link: DHLink | string, card: DHCard, fromSpotlight?: boolean) => void;

type CtaBlockProps = {
  data: DHCard;
  goTo: GoTo;
  showMultipleCTAs: boolean;
  spotlightBlock?: boolean;
  top?: number;
};

const SingleLink = ({ data, goTo, spotlightBlock }: Omit<CtaBlockProps, "showMultipleCTAs" | "top">) => {
  const { cta, action } = data;
  if (!cta || !action) return null;
  if (action === "free-audiobooks") {
    return (
      <Button bottom={16} onPress={() => goTo(cta, data)}>
        {cta}
      </Button>
    );
  }
  return (
    <Link size={16} onPress={() => goTo(cta, data, spotlightBlock)}>
      {cta}
    </Link>
  );
};

/** The links of a card. If the card has a list of links, even an empty one, its single link isn't shown. */
export const CtaBlock = ({
  data,
  goTo,
  showMultipleCTAs,
  spotlightBlock = false,
  top = 20,
}: CtaBlockProps) => {
  const links = showMultipleCTAs ? data.ctas : undefined;
  const copy = data.style === "ICON" ? data.iconCopy : undefined;
  const hasLink = links ? Object.values(links).some(({ cta }) => cta) : data.cta && data.action;
  if (!hasLink && !copy) return null;
  return (
    <View style={[look.row, { marginTop: top }]}>
      {copy ? <P1 bottom={20}>{copy}</P1> : null}
      {links ? (
        <CardLinks data={data} links={links} follow={(link) => goTo(link, data, spotlightBlock)} />
      ) : (
        <SingleLink data={data} goTo={goTo} spotlightBlock={spotlightBlock} />
      )}
    </View>
  );
};

const look = StyleSheet.create({ row: { flexDirection: "row", flexWrap: "wrap", alignItems: "flex-start" } });
