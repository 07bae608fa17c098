/*
 * Draws the menu of one audiobook in a sliding modal. It keeps no state: the parent decides when
 * it is visible, and each entry only calls back. Connection and maintenance decide whether the
 * details are offered, and the download status decides between removing and downloading.
 */
import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { useAppStatus } from "@/providers/AppStatusProvider";
import type { AudiobookLibraryItem } from "@/types";
import { ArrowDown } from "@/ui/elements/icons/ArrowDown";
import { LogoStamp } from "@/ui/elements/icons/LogoStamp";
import { TrashCan } from "@/ui/elements/icons/TrashCan";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { Divider } from "@/ui/elements/shared/Divider";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type LibraryItemMenuProps = {
  book: AudiobookLibraryItem;
  visible: boolean;
  isOnline: boolean;
  /**
   * Handed to the modal for its own ways of closing, such as a touch outside. The entries don't
   * call it, so `showDetails`, `remove` and `download` must close the menu themselves.
   */
  close: () => void;
  showDetails: () => void;
  remove: () => void;
  download: () => void;
};

/** What else can be done with a purchased book. */
export const LibraryItemMenu = (props: LibraryItemMenuProps) => {
  const { book, visible, isOnline, close, showDetails, remove, download } = props;
  // During maintenance the details are left out, as they are offline. The second entry doesn't
  // depend on either.
  const { isMaintenanceOn } = useAppStatus();
  // Only "downloaded" offers removal. Any other status, a failed download included, offers the
  // download, so there is always exactly one of the two.
  return (
    <SlideModal visible={visible} closeAction={close} closeByTouchOutside noHeader top={0}>
      <View style={styles.menu}>
        {isOnline && !isMaintenanceOn && (
          <PressableLink accessibilityLabel="Title details" onPress={showDetails} style={styles.entry}>
            <Line icon={<LogoStamp size={22} />} text="Title details" />
          </PressableLink>
        )}
        <Divider top={8} bottom={0} left={0} right={0} paddingTop={8} />
        {book.downloadStatus.status === "downloaded" ? (
          <Entry
            icon={<TrashCan size={22} color={ColorPalette.error6} />}
            text="Remove from device"
            color={ColorPalette.error6}
            onPress={remove}
          />
        ) : (
          <Entry
            icon={
              <View style={styles.circle}>
                <ArrowDown size={13} />
              </View>
            }
            text="Download to device"
            onPress={download}
          />
        )}
      </View>
    </SlideModal>
  );
};

/**
 * Without a `color` the text is black. It doesn't reach the icon, which has to be given its own,
 * as the red trash can is.
 */
type LineProps = { icon: ReactNode; text: string; color?: string };

/**
 * Only the inside of an entry, without a press of its own, so that both the link to the details
 * and the plain entries can wrap it.
 */
const Line = ({ icon, text, color = ColorPalette.black }: LineProps) => (
  <>
    <View style={styles.icon}>{icon}</View>
    <P1 custom={[styles.text, { color }]}>{text}</P1>
  </>
);

/**
 * The visible text is also the accessibility label, so the two can't drift apart.
 */
const Entry = ({ onPress, ...line }: LineProps & { onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={line.text}
    onPress={onPress}
    style={styles.entry}
  >
    <Line {...line} />
  </TouchableOpacity>
);

/**
 * The icon column is 24 wide for icons of 22 and 23, which keeps the texts aligned. `flexShrink`
 * lets a long text wrap instead of running out of the row, and a radius of 12 on a box of 23 gives
 * a full circle.
 */
const styles = StyleSheet.create({
  menu: { width: "100%" },
  entry: { flexDirection: "row", alignItems: "center", minHeight: 48 },
  icon: { width: 24, alignItems: "center" },
  text: { marginLeft: 12, flexShrink: 1 },
  circle: {
    width: 23,
    height: 23,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: ColorPalette.black,
    alignItems: "center",
    justifyContent: "center",
  },
});
