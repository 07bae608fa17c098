/*
 * Picks the picture and texts for the preview by the delivery method in the store and hands them
 * to GiftPreviewModal. Voucher and card have fixed contents and return early. Whatever remains is
 * shown as an e-mail, the one case that uses the message, the sender and the plan's credits.
 */
import { openOutside } from "@/services/openOutside";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import { selectGiftPurchase } from "@/store/slices/giftPurchase";
import { Link } from "@/ui/elements/navigation/Link";
import { H5, P1 } from "@/ui/elements/text";
import { GiftPreviewModal } from "./GiftPreviewModal";

type GiftPreviewProps = {
  showModal: boolean;
  closeAction: () => void;
  /**
   * Passed in by the form rather than read from the store, as is the sender.
   */
  message: string;
  /** The "From" text. */
  sender: string;
};

const picture = (path: string) => `${settings.staticAssetHost}gift/${path}`;
/**
 * Only 3, 6 and 12 have a picture of their own, and other counts get the one for 12. So 6 gives
 * 6_Hero_GiftingEmail.jpg, while 4 or 24 gives 12_Hero_GiftingEmail.jpg.
 */
const emailPicture = (credits: number) =>
  picture(`gift-email/${credits === 3 || credits === 6 ? credits : 12}_Hero_GiftingEmail.jpg`);

/** Shows the buyer what the receiver will get, by the way it gets there. */
export const GiftPreview = ({ message, sender, ...modal }: GiftPreviewProps) => {
  const { method, plan } = useAppSelector(selectGiftPurchase);
  if (method === "voucher") {
    return (
      <GiftPreviewModal
        {...modal}
        isPrint
        imageURI={picture("Voucher_SitePreview_2020.jpg")}
        headline="Print-at-home card preview"
        subhead={"Here's your card preview. \nDoesn't it look good?"}
      />
    );
  }
  if (method === "card") {
    return (
      <GiftPreviewModal
        {...modal}
        imageURI={picture("GiftCard_SitePreview_2020.jpg")}
        headline="Gift card preview"
        subhead="Here's your card preview. Doesn't it look good?"
      />
    );
  }
  // Used twice below: to choose the picture, and as the number of months in the text, where 3
  // reads as a 3-month membership.
  const credits = plan?.credits ?? 0;
  return (
    <GiftPreviewModal
      {...modal}
      imageURI={emailPicture(credits)}
      headline="Email preview"
      subhead={"Here's your email preview. \nDoesn't it look good?"}
      bodyText1={`${sender || "[Name]"} gifted you a membership to Readvane – so you can discover new books every month starting (dramatic pause) now!`}
      message={message}
      sender={sender}
      bodyText2={
        <>
          <P1 center>
            {`Redeem your ${credits}-month membership at `}
            <Link type="inline" mod="p1" onPress={() => openOutside(settings.giftPageUrl)}>
              {settings.giftPageUrl.replace("https://", "")}
            </Link>
            {" with code:"}
          </P1>
          <H5 center>[gift_code]</H5>
        </>
      }
    />
  );
};
