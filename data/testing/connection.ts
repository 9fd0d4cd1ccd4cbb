import NetInfo from "@react-native-community/netinfo";
import { act } from "@testing-library/react-native";

// Loaded first, so that it listens.
import "../../platform/network/connectivity";

const [emitState] = jest.mocked(NetInfo.addEventListener).mock.lastCall ?? [];

/** What the phone reports of its connection. */
export const setOnline = (isConnected: boolean) =>
  act(() => emitState?.({ isConnected, isInternetReachable: isConnected } as Parameters<typeof emitState>[0]));
