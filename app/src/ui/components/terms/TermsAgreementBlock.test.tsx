/*
 * Checks when the consent line appears and which acceptances reach the club, with the club's
 * answers held back by `later` so the moments before and after a response can be told apart. The
 * first test depends on order: the list of pending documents outlives an unmounted block, so the
 * first display decides how the second one starts.
 */
import { act, screen } from "@testing-library/react-native";
import { acceptTerms } from "@/services/account/legalDocs";
import { fakeClub, later } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { TermsAgreementBlock } from "./TermsAgreementBlock";

const line = /By pressing "Join now", you agree to Readvane’s/;
const puts = ({ log }: ReturnType<typeof fakeClub>) =>
  log.map(({ request }) => request).filter((request) => request.startsWith("PUT"));

it("asks before anything is accepted, also when a document turns up while the line is hidden", async () => {
  const first = later<string[]>();
  const club = fakeClub({ "GET termsOfUse/account/US": first.promise });
  const shown = renderInApp(<TermsAgreementBlock cta="Join now" />);
  expect(screen.getByText(line)).toBeTruthy();
  // An empty answer does not take away a line already on view.
  await act(async () => first.resolve([]));
  expect(screen.getByText(line)).toBeTruthy();
  shown.unmount();

  const second = later<string[]>();
  club.answer({ "GET termsOfUse/account/US": second.promise, "PUT termsOfUse/US/terms_of_use": {} });
  renderInApp(<TermsAgreementBlock cta="Join now" />);
  expect(screen.queryByText(line)).toBeNull();
  // With an empty list there is nothing to accept, so this call sends no request.
  acceptTerms("US");
  expect(puts(club)).toEqual([]);

  await act(async () => second.resolve(["terms_of_use"]));
  expect(screen.getByText(line)).toBeTruthy();
  await act(async () => acceptTerms("US"));
  expect(puts(club)).toEqual(["PUT termsOfUse/US/terms_of_use"]);
});

it("follows the account's country, whatever the device says", async () => {
  const club = fakeClub({ "GET termsOfUse/account/CA": [] });
  // No `cta` is given, hence the wording "continuing"; `mustShowTerms` shows the line although the
  // answer is empty.
  renderInApp(<TermsAgreementBlock mustShowTerms />, { account: { countryCode: "CA" } });
  await act(async () => {});
  expect(club.count("GET termsOfUse/account/CA")).toBe(1);
  expect(screen.getByText(/By continuing, you agree to Readvane’s/)).toBeTruthy();
});
