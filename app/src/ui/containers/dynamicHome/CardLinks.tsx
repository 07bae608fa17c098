/*
 * Turns a card's record of links into a list of pictures or words, depending on the card's style.
 * The same field, cta, holds the icon's path for the style "ICON" and the visible words otherwise.
 * The result is a bare array, so the parent's row decides how the entries wrap.
 */
import { Text, View } from "react-native";
import type { DHCard, DHLink } from "@/types";
import { ServerIcon } from "@/ui/components/dynamicHome/ServerIcon";
import { Link } from "@/ui/elements/navigation/Link";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";

/** A screen reader's label for an icon, from its file: "svgs/Icon_camera.svg" gives "camera". */
const iconWords = (path: string) =>
  path
    .replace(/^.*\/|\.\w+$/g, "")
    .replace(/^icon/i, "")
    .replace(/[_-]+/g, " ")
    .trim();

const IconLink = ({ path, follow }: { path: string; follow?: () => void }) => {
  // Built once, because both the plain and the pressable form show it with the same margin.
  const icon = <ServerIcon path={path} size={32} />;
  // With nothing to follow, the icon is a plain View, so it isn't offered as a link.
  if (!follow) return <View style={{ marginHorizontal: 6 }}>{icon}</View>;
  return (
    <PressableLink
      accessibilityLabel={iconWords(path)}
      hitSlop={6}
      onPress={follow}
      style={{ marginHorizontal: 6 }}
    >
      {icon}
    </PressableLink>
  );
};

type CardLinksProps = { data: DHCard; links: Record<string, DHLink>; follow: (link: DHLink) => void };

/** All links of a card, as pictures or as words with a bar in between. */
export const CardLinks = ({ data, links, follow }: CardLinksProps) => {
  const entries = Object.entries(links);
  // The entry with this key gets no bar after it. An empty record gives undefined here and an
  // empty list below.
  const lastKey = entries.at(-1)?.[0];
  return entries.map(([key, link]) => {
    if (!link.cta) return null;
    // A link without a url stays visible, but has no press handler.
    const press = link.url ? () => follow(link) : undefined;
    if (data.style === "ICON") return <IconLink key={key} path={link.cta} follow={press} />;
    return (
      <View key={key} style={{ flexDirection: "row" }}>
        <Link size={16} custom={link.color ? { color: `#${link.color}` } : undefined} onPress={press}>
          {link.cta}
        </Link>
        {key !== lastKey && (
          <Text
            aria-hidden
            style={{ marginHorizontal: 8, fontSize: 16, color: `#${data.ctaDividerColor || "C8CCD0"}` }}
          >
            |
          </Text>
        )}
      </View>
    );
  });
};
