/*
 * Puts a form on a full page with a header, and a save button after the fields in the same scroll
 * view. The caller keeps the form's state and says whether it is valid and whether it is loading.
 * The header's close control and the back control both lead to `closeAction`; only the button runs
 * `saveAction`.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Button } from "@/ui/elements/form/Button";
import { PageModal } from "./PageModal";

type EditModalProps = {
  editHeader: string;
  closeAction: () => void;
  saveAction?: () => void;
  buttonText?: string;
  loading?: boolean;
  showButtons?: boolean;
  /**
   * Defaults to false, so the button stays disabled until the caller passes true.
   */
  formIsValid?: boolean;
  /** Has no effect: the close control is always the header's. */
  showCloseIcon?: boolean;
  children?: ReactNode;
};

/** The page of an edit form, visible for as long as it is mounted. */
export const EditModal = ({
  editHeader,
  closeAction,
  saveAction,
  buttonText = "Save",
  loading = false,
  showButtons = true,
  formIsValid = false,
  children,
}: EditModalProps) => (
  <PageModal
    visible
    title={editHeader}
    closeAction={closeAction}
    onRequestClose={closeAction}
    top={0}
    bottom={0}
    left={0}
    right={0}
  >
    <ScrollViewWithAnimatedPosition showDividerOnScroll>
      {children}
      {showButtons && (
        <View style={styles.actions}>
          <Button
            accessibilityLabel="Save"
            isDisabled={!formIsValid}
            isLoading={loading}
            onPress={saveAction}
          >
            {buttonText}
          </Button>
        </View>
      )}
    </ScrollViewWithAnimatedPosition>
  </PageModal>
);

/**
 * The page is given no side padding, so the button brings its own.
 */
const styles = StyleSheet.create({ actions: { paddingHorizontal: 20 } });
