import { settings } from "@/settings";

/** Plain requests: neither the member's token nor the app's headers may reach a host that is only tried. */
const plain = (url: string) => fetch(url, { credentials: "omit" });

/** The API hosts that run on the development network. Fails where that network does not answer. */
const getRunningHosts = async (): Promise<string[]> => {
  const answer: unknown = await (await plain(settings.developmentHostsUrl)).json();
  if (!Array.isArray(answer)) throw new Error("not a list of hosts");
  return answer.map(String);
};

const isApiHost = async (host: string) => {
  const { status } = await plain(`${host}api/v0/store`);
  return status === 200;
};

export const developmentApi = { getRunningHosts, isApiHost };
