/*
 * Shows the ids of the to-be-read list as rows or as a grid of three, and a login form to those
 * not signed in. The store holds only ids; each row or cell asks the thumbnail loader for its own
 * book and shows a skeleton until it comes. Because a row without its book draws nothing, the
 * list's header carries the error block when the first books are lost. Showing the list also marks
 * the account's highlight message as seen.
 */
import { useContext, useEffect, useEffectEvent, useRef, useState } from "react";
import { useWindowDimensions, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { areLost, useThumbnailLoader } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { useFollow } from "@/services/useFollow";
import { useAppSelector } from "@/store";
import { selectWishlist } from "@/store/slices/wishlist";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { ListBlock } from "@/ui/components/product/ListBlock";
import { ListBlockSkeleton } from "@/ui/components/product/ListBlockSkeleton";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { type ViewType, ViewTypeToggle } from "@/ui/components/shared/ViewTypeToggle";
import { WishlistUpdateStatus } from "@/ui/components/tbr/WishlistUpdateStatus";
import { ListWithAnimatedPosition } from "@/ui/containers/frames/ListWithAnimatedPosition";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { ComponentErrorBlock } from "@/ui/elements/shared/ComponentErrorBlock";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { EmptyWishlist } from "./EmptyWishlist";
import { WishlistListItem } from "./WishlistListItem";

type BookProps = { pdpId: number; index: number };

const WishlistRow = ({ pdpId, index }: BookProps) => {
  const { pending, data } = useThumbnailLoader()(pdpId);
  if (pending) return <ListBlockSkeleton stacked size={JacketSizes.Small} />;
  // A book that could not be read leaves no row at all.
  return data && <WishlistListItem thumbnail={data} index={index} />;
};

const WishlistCell = ({ pdpId, index }: BookProps) => {
  // The 20 is the padding of 10 on either side of a grid row. A window of 380 gives three cells of
  // 120.
  const width = (useWindowDimensions().width - 20) / 3;
  const { pending, data } = useThumbnailLoader()(pdpId);
  return (
    <View style={{ width, paddingVertical: 12 }}>
      {pending ? (
        <ListBlockSkeleton stacked size={JacketSizes.Small} />
      ) : (
        <ListBlock
          thumbnail={data}
          size={JacketSizes.Small}
          stacked
          showGenre
          origin="wishlist"
          itemWidth={width}
          index={index}
        />
      )}
    </View>
  );
};

/** The id of the account's message that highlights the list. */
const highlightMessage = 24;

/**
 * Marks the message at most once for each mounting of the list, and only while the account has it
 * active.
 */
const useSeenHighlight = (books: number[]) => {
  const { getActiveMessageByName, markMessageAsSeen } = useAccount();
  // Otherwise a list that changes before the request has ended would mark the message again.
  const isMarked = useRef(false);
  // Each new list may come with the message.
  useFollow([books], () => {
    if (isMarked.current || !getActiveMessageByName?.("Wishlist highlight")) return;
    // Set before the request is sent, so a list that changes meanwhile finds it already true.
    isMarked.current = true;
    void markMessageAsSeen(highlightMessage);
  });
};

/** How many books the list renders first. */
const FIRST_BOOKS = 9;

const Books = () => {
  const books = useAppSelector(selectWishlist).wishlistItems ?? [];
  const [view, setView] = useState<ViewType>("list");
  useSeenHighlight(books);
  const load = useThumbnailLoader();
  // Looks only at the books rendered first: these ask for their data at once, while later ones may
  // not have been asked for yet.
  const isLost = areLost(books.slice(0, FIRST_BOOKS).map(load));
  const isGrid = view === "grid";
  // Both take the same props, so `renderItem` need not know which view is active.
  const Book = isGrid ? WishlistCell : WishlistRow;
  return (
    <ListWithAnimatedPosition
      // A mounted list can't change its number of columns.
      key={view}
      numColumns={isGrid ? 3 : 1}
      data={books}
      keyExtractor={String}
      renderItem={({ item, index }) => <Book pdpId={item} index={index} />}
      header={
        books.length > 0 ? (
          <>
            <ViewTypeToggle activeView={view} toggleAction={setView} custom={{ marginTop: 32 }} />
            {isLost && <ComponentErrorBlock top={20} />}
          </>
        ) : null
      }
      ListEmptyComponent={<EmptyWishlist showButton />}
      initialNumToRender={FIRST_BOOKS}
      windowSize={5}
      contentContainerStyle={{ paddingBottom: 100 }}
      columnWrapperStyle={isGrid ? { paddingHorizontal: 10 } : undefined}
    />
  );
};

/** The books that a member wants to read. */
export const Wishlist = () => {
  // An account without an id counts as signed out.
  const isSignedIn = Boolean(useAccount()?.account?.id);
  const { updateFilteredBy } = useContext(MerchExp118Context);
  // Hands the provider an empty set of filters when the page opens.
  const showHardcovers = useEffectEvent(() => updateFilteredBy(new Set()));
  useEffect(() => showHardcovers(), []);
  // Has to stay below the hooks, which must run in the same order whether or not the reader is
  // signed in.
  if (!isSignedIn) return <LoginForm />;
  return (
    <View style={{ flex: 1 }}>
      <ErrorBoundary>
        <Books />
      </ErrorBoundary>
      <WishlistUpdateStatus offsetHeight={12} />
      <PromoBanner />
    </View>
  );
};
