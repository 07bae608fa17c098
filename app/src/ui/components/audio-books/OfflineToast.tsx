/*
 * Words a toast by the connection: online it points to the app settings, offline it asks the
 * member to go online. The parent decides when it shows.
 */
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { Link } from "@/ui/elements/navigation/Link";
import { P2Alt } from "@/ui/elements/text";
import { ToastMessage } from "./ToastMessage";

/** Tells why a download didn't start. */
export const OfflineToast = ({ showOffLineToast }: { showOffLineToast: boolean }) => {
  // Read at render, not when the download was refused, so the words follow the connection while
  // the toast is up.
  const { isOnline } = useAppStatus();
  const { navigate } = useAppNavigation();
  return (
    <ToastMessage showIt={showOffLineToast}>
      {isOnline ? (
        <P2Alt>
          Cannot download offline.{" "}
          <Link size={14} onPress={() => navigate("appSettings")}>
            Check settings.
          </Link>
        </P2Alt>
      ) : (
        <P2Alt>You’re offline. Go online to listen.</P2Alt>
      )}
    </ToastMessage>
  );
};
