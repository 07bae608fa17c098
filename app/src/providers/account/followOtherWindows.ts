import { reloadPage } from "@/platform/restart";
import type { AccountHolder } from "@/providers/account/accountHolder";
import { stored } from "@/services/storedValues";

/**
 * Starts this window anew once its member has logged out, or somebody else has logged in, in another window of the
 * browser. All windows send the stored sign-in, so that a press here would act, and pay, for the next member.
 */
export const followOtherWindows = (holder: AccountHolder) =>
  stored.accountId.followOthers(async () => {
    const held = holder.get()?.id;
    if (held === undefined || held === (await stored.accountId.read())) return;
    // Not left to the reload, which waits for the server and gives up without a connection. The stored sign-in stays:
    // it is the next member's.
    holder.clear();
    await reloadPage();
  });
