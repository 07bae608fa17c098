/*
 * Draws a single early title under a heading that names its release date, or nothing if there is
 * no such title. `Exclusive` is a separate component so that the error boundary around it can
 * catch what it throws while rendering, such as the error `dateformat` raises for an invalid date.
 */
import dateFormat from "dateformat";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { Pdp } from "@/types";
import { PdActions } from "@/ui/components/product/actions/PdActions";
import { BookSelection } from "@/ui/components/product/BookSelection";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { BnbHeaderAndDek } from "@/ui/elements/text/Headers";

const Exclusive = ({ pdp }: { pdp: Pdp }) => {
  const { navigate } = useAppNavigation();
  // Formatted in UTC, so that the day doesn't shift with the phone's time zone: midnight UTC on
  // May 7 reads "May 7th" in New York too, where local time would give May 6th.
  const released = dateFormat(pdp.rdvnEarlyExclusiveReleaseDate ?? undefined, "UTC:mmmm dS");
  return (
    <>
      <BnbHeaderAndDek hed="RDVN exclusive" dek={`Read it before it hits other bookstores on ${released}.`} />
      <BookSelection
        pdp={pdp}
        accessibilityLabel="RDVN exclusive"
        onPress={() => navigate("pdp", { itemId: pdp.pdpId, isSelection: true, pageTitle: pdp.title })}
      >
        <PdActions pdp={pdp} forDaRire isPdp />
      </BookSelection>
    </>
  );
};

/** A title that the club sells before its release elsewhere. */
export const RdvnExclusiveBlock = ({ pdp }: { pdp?: Pdp }) =>
  pdp ? (
    <ErrorBoundary forComponent>
      <Exclusive pdp={pdp} />
    </ErrorBoundary>
  ) : null;
