import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { Button } from "@/ui/elements/form/Button";

/** Opens the box if the member has rejoined with a pick in it, else the books. */
export const WelcomeBackButton = () => {
  const { navigate, goHome } = useAppNavigation();
  const { hasSelection } = useRouteParams("postTierRejoin");
  return (
    <Button isFullWidth onPress={() => (hasSelection ? navigate("boxPreview") : goHome())}>
      {hasSelection ? "Check your box status" : "Browse books"}
    </Button>
  );
};
