import { NavigationContext } from "@react-navigation/native";
import { useContext } from "react";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { OnFailure } from "@/services/outcome";

/** Where an add leads. The box may be open already, with the message of an earlier refusal. */
export const useShowBox = () => {
  const { navigate } = useAppNavigation();
  const screen = useContext(NavigationContext);

  const showBox = () => {
    // Whoever has gone on meanwhile is not called back.
    if (screen?.isFocused() !== false) navigate("boxPreview", { modalType: "", modalMessage: "" });
  };
  const showRefusal: OnFailure = (message, status) => {
    // The club no longer knows the member, who is on the way to the sign-in page.
    if (status !== 403) navigate("boxPreview", { modalType: "error", modalMessage: message });
  };
  return { showBox, showRefusal };
};
