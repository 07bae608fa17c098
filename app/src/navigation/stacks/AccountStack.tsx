import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const menu = { darkMode: true, showMenu: true };

const screens: StackScreens = {
  accountDetails: { title: "My account", params: menu },
  orderHistory: { title: "My orders", params: menu },
  orderHistoryDetail: { params: { showTitleOnScroll: true } },
  audiobooksMembershipDetails: { title: "My plan", params: menu },
  raf: { title: "Refer a friend", params: menu },
  loyaltyOverview: { params: { darkMode: true } },
  relationshipStatus: { title: "Relationship Status", params: { ...menu, showLogo: false } },
  yrvn: { title: "Yearvane", params: menu },
  yrvnFinalists: { title: "YRVN Finalists", params: { showTitleOnScroll: true } },
  hiw: { title: "How it works", params: { showMenu: true, showTitleOnScroll: true } },
  appSettings: { title: "Settings", params: menu },
};

export const AccountStack = () => <ScreenStack navigator="AccountStack" screens={screens} />;
