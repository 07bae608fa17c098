/*
 * Draws the debug menu: the app version, the API host with ways to change it, a link to the
 * component catalogue and the experiments. The host itself lives in the menu's provider, and only
 * the text being typed is kept here. A typed host passes through readHost before it is applied,
 * while one picked from the running cores only gets its final slash.
 */
import { type ReactNode, useContext, useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { KeyboardScrollView } from "@/platform/keyboard";
import { AppVersionContext } from "@/providers/AppVersionContext";
import { useDebugMenu } from "@/providers/DebugMenuProvider";
import { DynamicSelect } from "@/ui/elements/form/DynamicSelect";
import { Link } from "@/ui/elements/navigation/Link";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H5, H5Alt } from "@/ui/elements/text";
import { ExperimentRows } from "@/ui/screens/debug/ExperimentRows";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles as textStyles } from "@/ui/theme/textStyles";

const withSlash = (host: string) => (host.endsWith("/") ? host : `${host}/`);

/** A host without its scheme or its final "/" would send the member's token to a stranger's domain. */
const readHost = (typed: string) => {
  const host = typed.trim();
  return /^https?:\/\/[a-z\d.-]+(:\d+)?(\/[^\s?#]*)?$/i.test(host) ? withSlash(host) : undefined;
};

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <H5>{label}</H5>
    {children}
  </View>
);

export const DebugModal = () => {
  const { showDebugMenu, toggleDebugMenu, apiHost, setApiHost, resetApihost, runningCores } = useDebugMenu();
  const version = useContext(AppVersionContext);
  const { navigate } = useAppNavigation();
  /** What the open host field holds. */
  const [typed, setTyped] = useState<string>();

  // A picked core applies at once. If the host field is open its text follows, so it does not go
  // on showing the earlier host; a closed field stays closed.
  const choose = (host: string) => {
    setApiHost(withSlash(host));
    if (typed !== undefined) setTyped(withSlash(host));
  };
  // A refused host changes nothing and leaves the field open with its text, ready to be corrected.
  // An accepted one closes it.
  const change = () => {
    const host = readHost(typed ?? "");
    if (!host) return;
    setApiHost(host);
    setTyped(undefined);
  };
  // The link has two roles. With the field closed it opens it, filled with the current host; with
  // the field open it resets the host and closes the field, and the typed text is dropped.
  const edit = () => {
    if (typed === undefined) return setTyped(apiHost);
    resetApihost();
    setTyped(undefined);
  };
  // The link can be pressed only while the menu is open, so the toggle closes it here before the
  // app moves to the catalogue.
  const openCatalogue = () => {
    toggleDebugMenu();
    navigate("GlypheryStack", { screen: "landing" });
  };

  // The field is tested against undefined, not for being empty: a tester who clears it has "" and
  // must still see it. In the select, a core is matched with its slash added but returned as it
  // stands in the list, since it has to equal one of the option values. A host that is not among
  // the cores is passed as it is.
  return (
    <PageModal
      closesOthers
      visible={showDebugMenu}
      title="Debug menu"
      closeAction={toggleDebugMenu}
      bottom={0}
    >
      <KeyboardScrollView contentContainerStyle={styles.page}>
        <Row label="App version">
          <H5Alt>{`V ${version}`}</H5Alt>
        </Row>
        <Row label="API host">
          <H5Alt custom={styles.value}>{apiHost}</H5Alt>
        </Row>
        <View style={styles.row}>
          <View style={styles.field}>
            {typed !== undefined && (
              <>
                <TextInput
                  accessibilityLabel="InputFieldApi"
                  style={styles.input}
                  value={typed}
                  onChangeText={setTyped}
                  autoCapitalize="none"
                  autoCorrect={false}
                  keyboardType="url"
                />
                <Link
                  type="inline"
                  size={14}
                  accessibilityLabel="Change"
                  custom={styles.link}
                  onPress={change}
                >
                  change
                </Link>
              </>
            )}
          </View>
          <Link type="inline" size={14} accessibilityLabel="EditApi" custom={styles.link} onPress={edit}>
            Edit
          </Link>
        </View>
        {runningCores.length > 0 && (
          <View style={styles.select}>
            <DynamicSelect
              label="Running Cores"
              data={runningCores.map((host) => ({ label: host, value: host }))}
              selectedValue={runningCores.find((host) => withSlash(host) === apiHost) ?? apiHost}
              handleChangeSelection={(host) => choose(String(host))}
            />
          </View>
        )}
        <Row label="Glyphery's component review">
          <Link
            type="inline"
            size={14}
            accessibilityLabel="glyphery link"
            custom={styles.link}
            onPress={openCatalogue}
          >
            View
          </Link>
        </Row>
        <ExperimentRows />
      </KeyboardScrollView>
    </PageModal>
  );
};

const styles = StyleSheet.create({
  page: { paddingTop: 8, paddingBottom: 40 },
  row: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 16,
    borderBottomWidth: 1,
    borderColor: ColorPalette.gray2,
  },
  value: { flexShrink: 1, textAlign: "right" },
  field: { flexDirection: "row", alignItems: "center", gap: 12 },
  input: {
    ...textStyles.inputs,
    width: 180,
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 4,
  },
  link: { paddingVertical: 14 },
  select: { paddingTop: 20, paddingBottom: 16, borderBottomWidth: 1, borderColor: ColorPalette.gray2 },
});
