import { NavigationContext } from "@react-navigation/native";
import { useContext } from "react";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { OnFailure } from "@/services/outcome";

/** Opens the box after an add. Clears its message too: the box may be open already, with that of an earlier refusal. */
export const useShowBox = () => {
  const { navigate } = useAppNavigation();
  const screen = useContext(NavigationContext);

  const showBox = () => {
    // Leaves members alone who have gone to another screen meanwhile.
    if (screen?.isFocused() !== false) navigate("boxPreview", { modalType: "", modalMessage: "" });
  };
  const showRefusal: OnFailure = (message, status) => {
    // A 403 signs the member out, which leads to the sign-in page.
    if (status !== 403) navigate("boxPreview", { modalType: "error", modalMessage: message });
  };
  return { showBox, showRefusal };
};
