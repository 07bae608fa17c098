/** Stand-in: buying and playing an audiobook. */

import type { Pdp } from "@/types";

type AudioBookCTABlockProps = { pdp: Pdp; forDaRire?: boolean; isCardBlock?: boolean };

export const AudioBookCTABlock = (_props: AudioBookCTABlockProps) => null;
