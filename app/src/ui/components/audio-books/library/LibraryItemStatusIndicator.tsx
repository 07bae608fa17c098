/*
 * Draws the status row under a library book: an icon next to a line of text, picked from the
 * download status, the player status and the listening progress. Icon and text get the same props,
 * so they describe the same state. A book with a future publication date shows its delivery
 * message instead. A download that can't start yet and a failed one have rows of their own; the
 * other states share a framed icon, with a progress bar while the player holds the book.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { logger } from "@/services/logger";
import type { AudiobookLibraryItem, HtmlNode, RichText } from "@/types";
import { Link } from "@/ui/elements/navigation/Link";
import { ProgressBar } from "@/ui/elements/shared/progress/ProgressBar";
import { P4 } from "@/ui/elements/text";
import { htmlToReact, parseHtmlTree } from "@/ui/elements/text/richText";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles as textStyles } from "@/ui/theme/textStyles";
import { FramedStatusIcon, StatusIcon } from "./StatusIcon";
import { isNotStarted, isPlainFailure, percentHeard, type StatusProps, statusText } from "./statusText";

/** Logs each download failure with an unexpected cause once. */
const useFailureLog = ({ digitalAssetId, downloadStatus }: AudiobookLibraryItem) => {
  const { status, message, progress } = downloadStatus;
  // The dependencies are single fields rather than the book, so a new book object with the same
  // values doesn't log the failure again.
  useEffect(() => {
    if (status !== "failed" || isPlainFailure(message)) return;
    const facts = {
      "Download Error Message": message,
      "Digital Asset ID": digitalAssetId,
      "Download Progress": progress,
    };
    logger.warn(JSON.stringify(facts));
  }, [status, message, digitalAssetId, progress]);
};

const faceOfMessage = { ...textStyles.p4, fontFamily: "FoldGrotesquePro-Regular" };

const DeliveryMessage = ({ message }: { message?: RichText }) => {
  // A missing message, an empty string and an empty list end here, so a list has a first node to
  // take below.
  if (!message?.length) return null;
  const [tree] = typeof message === "string" ? htmlToReact(message) : (message as HtmlNode[]);
  return <P4>{parseHtmlTree(tree, "FoldGrotesquePro", faceOfMessage)}</P4>;
};

/** The line under a book's title: what can be done with it, and how far the member is. */
export const LibraryItemStatusIndicator = (props: StatusProps) => {
  const { book, canDownload, isOffline } = props;
  const { navigate } = useAppNavigation();
  // Stays above the early returns, because React needs the same hooks in the same order on each
  // render.
  useFailureLog(book);

  if (book.hasFuturePubDate) return <DeliveryMessage message={book.delayedDeliveryMessage?.[0]} />;

  const text = statusText(props);
  const { status } = book.downloadStatus;
  // The text is then "Waiting for Wi-Fi" or, offline, a request to connect; the settings link goes
  // with the first one.
  if (!canDownload && status === "not-downloaded") {
    return (
      <View style={styles.line}>
        <StatusIcon {...props} />
        <View style={styles.text}>
          <P4>{text}</P4>
          {!isOffline && (
            <Link size={10} onPress={() => navigate("appSettings")}>
              Check settings
            </Link>
          )}
        </View>
      </View>
    );
  }
  if (status === "failed") {
    return (
      <View style={styles.line}>
        <StatusIcon {...props} />
        <P4 custom={[styles.text, { color: ColorPalette.error6 }]}>{text}</P4>
      </View>
    );
  }
  const isHeld = book.playerStatus.status !== "stopped";
  // A book can be playable before its download ends; the row then shows the bytes received and the
  // offer to start.
  const canStartEarly = !isHeld && book.playerStatus.isPlayable && status === "downloading";
  const color = isNotStarted(book) ? ColorPalette.primary5 : ColorPalette.gray5;
  return (
    <View style={styles.line}>
      <FramedStatusIcon {...props} />
      {isHeld && <ProgressBar percentComplete={percentHeard(book.progress)} duration={10} left={8} />}
      {canStartEarly ? (
        <>
          <P4 custom={[styles.text, { width: 90 }]}>{text}</P4>
          <P4 custom={{ color: ColorPalette.primary5 }}>Start listening</P4>
        </>
      ) : (
        <P4 custom={[styles.text, { color }]}>{text}</P4>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", minHeight: 30 },
  text: { marginLeft: 8, flexShrink: 1 },
});
