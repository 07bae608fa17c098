/*
 * Shows a link that opens the request sheet, and logs both the press and the view. It holds only
 * whether the sheet is open, and leaves the request to the sheet.
 */
import { useEffect, useState } from "react";
import { analyticsService, logEvent } from "@/services/analytics/analyticsService";
import type { Pdp } from "@/types";
import { AudioBooksRequestModal } from "./AudioBooksRequestModal";
import { AudiobookLink } from "./AudiobookLink";

/** The link to request an audiobook, for a hardcover without one. */
export const AudioBooksRequestBlock = ({ pdp }: { pdp: Pdp }) => {
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    // Closing runs the effect too, but logs nothing. Another product in an open sheet counts as a
    // new view.
    if (isOpen) void analyticsService.trackScreenView("pdp_audio_unavailable", pdp.title, pdp.pdpId);
  }, [isOpen, pdp]);

  const open = () => {
    void logEvent("request_audiobook", { pdpTitle: pdp.title, pdpId: pdp.pdpId });
    setIsOpen(true);
  };
  return (
    <>
      <AudiobookLink cta="Request audiobook" testID="request-audiobook-link" action={open} />
      <AudioBooksRequestModal visible={isOpen} pdp={pdp} closeAction={() => setIsOpen(false)} />
    </>
  );
};
