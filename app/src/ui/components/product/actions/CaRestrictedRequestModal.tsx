/*
 * Lets a reader request a title that isn't available in Canada. For each title the stage goes from
 * "ready" to "sending" and then to "requested", or back to "ready" if the request fails. The state
 * and the ref both carry the product's id, because the modal can be given another title while a
 * request is still running.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { productApi } from "@/api/productApi";
import { logger } from "@/services/logger";
import { settings } from "@/settings";
import { Button } from "@/ui/elements/form/Button";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { H4, Label2, P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type CaRestrictedRequestModalProps = { visible: boolean; pdpId: number; closeAction: () => void };

/**
 * `request` serves the stages "ready" and "sending", so the words change only after the request
 * has succeeded.
 */
const copies = {
  request: {
    title: "Unavailable",
    image: "audiobooks/Icon_Quickstyle_1.png",
    heading: "We don’t have this yet.",
    text: "We don’t have this title available in Canada. If we get it, you’ll be the first to know.",
    button: "Request this title",
  },
  requested: {
    title: "Requested",
    image: "audiobooks/Icon_Quickstyle_2.png",
    heading: "It’s on our list.",
    text: "Thanks for requesting this book! We’ll try our best to add it to the mix.",
    button: "Requested",
  },
};

export const CaRestrictedRequestModal = ({ visible, pdpId, closeAction }: CaRestrictedRequestModalProps) => {
  const [request, setRequest] = useState({ pdpId, stage: "ready" });
  // A ref changes at once, whereas the state changes with the next render. A second press before
  // that render would still see "ready" in the state.
  const sending = useRef<number>(undefined);
  // The state of a request for another title doesn't apply to this one.
  const stage = request.pdpId === pdpId ? request.stage : "ready";
  const copy = stage === "requested" ? copies.requested : copies.request;

  const send = async () => {
    // Blocks only a second request for the same title. Another title may be sent while the first
    // is under way.
    if (sending.current === pdpId) return;
    sending.current = pdpId;
    setRequest({ pdpId, stage: "sending" });
    // Drops a result that comes too late. If 1402 is sent and then 1403, the answer for 1402 finds
    // 1403 in the state and leaves it alone.
    const reach = (reached: string) =>
      setRequest((latest) => (latest.pdpId === pdpId ? { pdpId, stage: reached } : latest));
    try {
      await productApi.requestCaRestictedPdp(pdpId);
      reach("requested");
    } catch (error) {
      // The failure is logged but not shown; the button simply becomes usable again for another
      // try.
      logger.error("Error requesting CA restricted book -> ", error);
      reach("ready");
    }
    // Runs after success and failure alike, but frees the ref only if it still belongs to this
    // title. Otherwise the end of the request for 1402 would lift the block on 1403.
    if (sending.current === pdpId) sending.current = undefined;
  };

  // Closing doesn't cancel a request, and its result is kept for the next opening. Once the title
  // is requested, the button is disabled, which prevents a repeat after the ref has been freed.
  return (
    <SlideModal
      visible={visible}
      closeAction={closeAction}
      noHeader
      closeByTouchOutside
      top={11}
      bottom={20}
      left={0}
      right={0}
    >
      <View style={styles.content}>
        <Label2 center custom={styles.title}>
          {copy.title}
        </Label2>
        <CachedImage source={{ uri: settings.staticAssetHost + copy.image }} style={styles.image} />
        <H4 center headingLevel={2}>
          {copy.heading}
        </H4>
        <P1Alt center>{copy.text}</P1Alt>
        <Button
          isFullWidth
          top={8}
          isLoading={stage === "sending"}
          isDisabled={stage === "requested"}
          onPress={send}
        >
          {copy.button}
        </Button>
      </View>
    </SlideModal>
  );
};

const styles = StyleSheet.create({
  content: { width: "100%", alignItems: "center", gap: 12, paddingHorizontal: 20 },
  title: { color: ColorPalette.gray5 },
  image: { width: 60, height: 60 },
});
