/*
 * Picks the icon for a book's status row and the frame around it. StatusIcon asks about playback
 * first, then whether downloading is possible, and looks at the kind of download status last.
 * FramedStatusIcon wraps that icon in a progress ring, a circle or nothing.
 */
import { StyleSheet, View } from "react-native";
import { ArrowDown } from "@/ui/elements/icons/ArrowDown";
import { AudioWaveIcon } from "@/ui/elements/icons/AudioWaveIcon";
import { DownloadLowPowerModeIcon } from "@/ui/elements/icons/DownloadLowPowerModeIcon";
import { DownloadPausedIcon } from "@/ui/elements/icons/DownloadPausedIcon";
import { PlayIcon } from "@/ui/elements/icons/PlayIcon";
import { DonutChart } from "@/ui/elements/shared/progress/DonutChart";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import type { StatusProps } from "./statusText";

/** The icon for what a tap on the book does now. */
export const StatusIcon = ({ book, canDownload, isPowerSave, isOffline }: StatusProps) => {
  const { status } = book.downloadStatus;
  if (book.playerStatus.status === "playing") return <AudioWaveIcon />;
  // A book still downloading passes too, once it is playable; one that isn't downloaded keeps its
  // download icon.
  if (book.playerStatus.isPlayable && status !== "not-downloaded") {
    return <PlayIcon size={12} color={ColorPalette.primary5} left={3} />;
  }
  // Comes before the switch, so a failed download shows the paused icon while offline instead of
  // the empty space.
  if (!canDownload || isOffline) return <DownloadPausedIcon size={30} color={ColorPalette.gray2} />;
  switch (status) {
    case "not-downloaded":
      return isPowerSave ? (
        <DownloadLowPowerModeIcon />
      ) : (
        <ArrowDown size={12} color={ColorPalette.primary5} />
      );
    case "downloading":
    case "queued":
      return <ArrowDown size={12} color={ColorPalette.gray2} />;
    case "failed":
      return <View style={{ height: 30 }} />;
    // A downloaded book that isn't playable yet has no icon, so its circle, if it has one, stays
    // empty.
    default:
      return null;
  }
};

/** The icon in a ring that fills with the download, or in a plain circle. */
export const FramedStatusIcon = (props: StatusProps) => {
  const { status, progress } = props.book.downloadStatus;
  const icon = <StatusIcon {...props} />;
  if (status === "downloading" || status === "queued") {
    // `progress` is a fraction: 0.25 fills a quarter of the ring, as 25 percent. A queued book is
    // held at 0.
    return (
      <DonutChart radius={12} percentComplete={status === "queued" ? 0 : progress * 100}>
        {icon}
      </DonutChart>
    );
  }
  const hasCircle = (status === "not-downloaded" || status === "downloaded") && !props.isPowerSave;
  return hasCircle ? <View style={styles.circle}>{icon}</View> : icon;
};

const styles = StyleSheet.create({
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: ColorPalette.primary5,
    alignItems: "center",
    justifyContent: "center",
  },
});
