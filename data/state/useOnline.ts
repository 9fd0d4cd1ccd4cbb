import { connectivity } from "../../platform/network/connectivity";

export const useOnline = () => connectivity.useOnline();
