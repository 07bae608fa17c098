/*
 * Fetches the club's state once, keeps the titles that have products, and renders them as rows of
 * a jacket beside a heading and the authors. The data flows one way: from the answer into the
 * component's state, and from there into the list.
 */
import { useEffect, useState } from "react";
import { AppRegistry, View } from "react-native";
import type { Pdp } from "@/types";
import { ListWithAnimatedPosition } from "@/ui/containers/frames/ListWithAnimatedPosition";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { H1, H5, P2 } from "@/ui/elements/text";

/** Every title of the club on one page, in the app's own frame, jackets and texts. */
const TitleList = () => {
  // Empty until the answer arrives, so the first render passes the list its header and no rows.
  const [titles, setTitles] = useState<Pdp[]>([]);
  // `products` is an object, of which only the values count. A title whose own `products` is
  // absent or empty is dropped, so each row has something to hand to its jacket.
  useEffect(() => {
    fetch("/_club/state")
      .then((answer) => answer.json())
      .then(({ products }) =>
        setTitles(Object.values<Pdp>(products).filter((title) => title.products?.length)),
      );
  }, []);
  return (
    <ListWithAnimatedPosition
      data={titles}
      style={{ flex: 1 }}
      keyExtractor={(title) => String(title.pdpId)}
      header={<H1>All titles</H1>}
      renderItem={({ item }) => (
        <View accessibilityRole="button" style={{ flexDirection: "row", gap: 16, padding: 16 }}>
          <BookJacket imgs={item.products} size={JacketSizes.Small} />
          <View style={{ flex: 1 }}>
            <H5>{item.title}</H5>
            <P2>{item.authors?.join(", ")}</P2>
          </View>
        </View>
      )}
    />
  );
};

AppRegistry.registerComponent("titles", () => TitleList);
AppRegistry.runApplication("titles", { rootTag: document.getElementById("root") });
