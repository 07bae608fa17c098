import { combineReducers } from "@reduxjs/toolkit";
import { accountHistory } from "./slices/accountHistory";
import { box } from "./slices/box";
import { category } from "./slices/category";
import { cycle } from "./slices/cycle";
import { entryPoint } from "./slices/entryPoint";
import { genre } from "./slices/genre";
import { gift } from "./slices/gift";
import { giftPurchase } from "./slices/giftPurchase";
import { join } from "./slices/join";
import { message } from "./slices/message";
import { plan } from "./slices/plan";
import { promo } from "./slices/promo";
import { quote } from "./slices/quote";
import { search } from "./slices/search";
import { shippingStatus } from "./slices/shippingStatus";
import { store } from "./slices/store";
import { tempData } from "./slices/tempData";
import { track } from "./slices/track";
import { tranche } from "./slices/tranche";
import { ui } from "./slices/ui";
import { wishlist } from "./slices/wishlist";

export const rootReducer = combineReducers({
  accountHistory,
  box,
  genre,
  category,
  cycle,
  giftPurchase,
  search,
  store,
  track,
  tranche,
  plan,
  ui,
  message,
  quote,
  wishlist,
  promo,
  gift,
  shippingStatus,
  tempData,
  join,
  entryPoint,
});
