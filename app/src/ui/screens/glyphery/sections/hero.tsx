/*
 * Builds the "Hero" section, whose one demo sets up a picture hero from text and choice controls.
 * `Live` splits the values: the texts of the actions go to `Actions`, the width is converted, and
 * what remains is spread onto the hero. `knockOutText` reaches both, so the hero and its actions
 * switch together.
 */
import { StyleSheet, View } from "react-native";
import { ImageHero } from "@/ui/containers/hero/ImageHero";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { P1Alt } from "@/ui/elements/text";
import { choice, demo, type Section, text } from "../demo";

/**
 * The keys are the labels and the values are real booleans, so the demo receives `true` or `false`
 * and not a string.
 */
const yesOrNo = { True: true, False: false };

type ActionsProps = { knockOutText: boolean; primary: string; secondary: string; link: string };

const Actions = ({ knockOutText, primary, secondary, link }: ActionsProps) => (
  <View style={styles.actions}>
    <Button isFullWidth onPress={() => {}}>
      {primary}
    </Button>
    <P1Alt center isKnockedout={knockOutText}>
      {secondary}
      <Link type="center" size={16} mod="p1" knockout={knockOutText} left={10} onPress={() => {}}>
        {link}
      </Link>
    </P1Alt>
  </View>
);

const ImageHeroGlyphery = demo({
  value: "image",
  label: "Image Hero",
  name: "ImageHero",
  path: "containers/hero",
  about: "A picture at the head of a page.",
  rows: [
    {
      knockOutText: choice("Knockout Text", yesOrNo, true),
      hasActions: choice("Show Actions", yesOrNo, true),
    },
    { hed: text("Heading", "What's our relationship status?", { floats: true }) },
    {
      dek: text(
        "Description",
        "We love rewarding our members! The more boxes you ship, the more fun membership becomes.",
        { floats: true, lines: true },
      ),
    },
    { primary: text("Primary Action", "Sign up", { floats: true }) },
    { secondary: text("Secondary Action", "Already a member? ", { floats: true }) },
    {
      link: text("Link Text", "Sign in.", { floats: true }),
      width: text("Max Text Width", "300", { floats: true, keys: "numeric" }),
    },
    {
      bgImage: text("Background Image", "Relationship/BrandRefresh/Imagehero_mobile.png", {
        floats: true,
        lines: true,
      }),
    },
  ],
  // "300" becomes 300. An emptied width parses to `NaN`, and `|| undefined` turns that, and 0 as
  // well, into no given width. With the actions switched off, `actions` is `false`.
  Live: ({ hasActions, primary, secondary, link, width, ...hero }) => (
    <ImageHero
      {...hero}
      maxTextWidth={Number.parseInt(width, 10) || undefined}
      actions={
        hasActions && (
          <Actions knockOutText={hero.knockOutText} primary={primary} secondary={secondary} link={link} />
        )
      }
    />
  ),
});

/**
 * Stretches the actions across their container even if that centres its children, which gives the
 * full-width button its room.
 */
const styles = StyleSheet.create({ actions: { alignSelf: "stretch", gap: 12 } });

export const hero: Section = {
  title: "Hero",
  headerTitle: "Hero",
  hasBlank: true,
  first: "",
  demos: [ImageHeroGlyphery],
};
