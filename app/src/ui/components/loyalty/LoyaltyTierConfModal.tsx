type LoyaltyTierConfModalProps = { showLTConf: boolean; setShowLTConf: (isShown: boolean) => void };

export const LoyaltyTierConfModal = (_props: LoyaltyTierConfModalProps) => null;
