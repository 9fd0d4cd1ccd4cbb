import { connectivity } from "../../platform/network/connectivity";

/** Whether there is a connection. */
export const useOnline = () => connectivity.useOnline();
