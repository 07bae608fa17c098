import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { Button } from "@/ui/elements/form/Button";

/** On to the box that ships with the return, else to the books. */
export const WelcomeBackButton = () => {
  const { navigate, goHome } = useAppNavigation();
  const { hasSelection } = useRouteParams("postTierRejoin");
  return (
    <Button isFullWidth onPress={() => (hasSelection ? navigate("boxPreview") : goHome())}>
      {hasSelection ? "Check your box status" : "Browse books"}
    </Button>
  );
};
