import { StyleSheet, View } from "react-native";
import { useAppSelector } from "@/store";
import { H2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

interface Props {
  /** Opens the home's survey after a skip; absent when the selections are a page of their own. */
  showSkipSurveyModal?: () => void;
}

/** The month's selections. */
export const BestNewBooks = (_props: Props) => {
  const month = useAppSelector((state) => state.store?.currentCycle?.label);
  return <View style={look.page}>{month ? <H2 center>{`${month} books`}</H2> : null}</View>;
};

const look = StyleSheet.create({ page: { flex: 1, padding: 20, backgroundColor: ColorPalette.white } });
