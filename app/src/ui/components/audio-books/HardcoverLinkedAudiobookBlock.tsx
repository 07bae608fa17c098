/** Stand-in: the way from a hardcover to its audiobook. */

import type { Pdp } from "@/types";

type HardcoverLinkedAudiobookBlockProps = { pdp: Pdp; autoShowAudiobook?: boolean };

/** The way from a hardcover to its audiobook. */
export const HardcoverLinkedAudiobookBlock = (_props: HardcoverLinkedAudiobookBlockProps) => null;
