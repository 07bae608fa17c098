/*
 * Renders the search form, setting `noAudiobooks` when the account's `countryCode` is "CA".
 */
import { useAccount } from "@/providers/AccountProvider";
import { SearchForm } from "@/ui/components/browse/SearchForm";

export const SearchBrowse = () => (
  <SearchForm noAutoFocus noAudiobooks={useAccount()?.account?.countryCode === "CA"} />
);
