export interface MagazineStanding {
  isLitMagCCFail: boolean;
  isLitMagMember: boolean;
  isLitMagNonMember: boolean;
  isIntroOfferQualified: boolean;
}

/** "renew" opens the renewal after a failed card, "page" opens the magazine's page, "add" puts the issue into the box. */
type Press = "renew" | "page" | "add";
interface CardButton {
  press: Press;
  isDisabled: boolean;
}

/** What the two buttons of a card do for a member. */
export const cardButtons = (
  { isLitMagCCFail, isLitMagMember, isLitMagNonMember, isIntroOfferQualified }: MagazineStanding,
  isInBox: boolean,
): { primary: CardButton; secondary: CardButton } => {
  const firstPress = isIntroOfferQualified ? "page" : "add";
  return {
    primary: {
      press: isLitMagCCFail ? "renew" : firstPress,
      isDisabled: isLitMagMember || (isInBox && !isLitMagCCFail),
    },
    secondary: {
      press: isIntroOfferQualified && !isLitMagCCFail ? "add" : "page",
      isDisabled: isLitMagNonMember && isIntroOfferQualified && isInBox,
    },
  };
};
