import { signedIn } from "../identity";
import type { Routers } from ".";
import { setMessage } from "./messages";

/** What lies behind a member: orders, loyalty and the dates that follow from them. */
export const historyRoutes = ({ v1, v2, club }: Routers) => {
  v1.get("/tranche", (c) => c.json(signedIn(c, club).renewalDate));
  v2.get("/account_history/displayed", (c) => c.json(signedIn(c, club).history));
  v1.get("/account_history/anchorResponse", (c) => c.json({ accountId: signedIn(c, club).account.id }));
  v1.get("/account_history/loyaltyStats", (c) => c.json(signedIn(c, club).account.loyaltyStats));
  v1.get("/account_history/creditCommitHistory", (c) => c.json(signedIn(c, club).creditCommitHistory));
  v1.put("/account_history/loyaltyTote", (c) => {
    const { account } = signedIn(c, club);
    const isAccepted = "optIn" in c.req.query();
    account.loyaltyStats = { ...account.loyaltyStats, toteReceived: true, toteRedeemed: isAccepted };
    return c.json(account.loyaltyStats);
  });
  v1.put("/account_history/litMagSample", (c) => {
    const member = signedIn(c, club);
    member.wantsMagazineSample = "optIn" in c.req.query();
    setMessage(member, 50, false);
    return c.json({ ok: true });
  });
};
