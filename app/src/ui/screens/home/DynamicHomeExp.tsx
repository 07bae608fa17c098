/** Stand-in: the home feed. */

import { BestNewBooks } from "@/ui/screens/selections/BestNewBooks";

/** The home feed; the month's selections stand in its place. */
export const DynamicHomeExp = () => <BestNewBooks />;
