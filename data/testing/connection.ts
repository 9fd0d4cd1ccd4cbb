import NetInfo from "@react-native-community/netinfo";
import { act } from "@testing-library/react-native";

// Import `connectivity` first, because it adds the listener that `setOnline` calls.
import "../../platform/network/connectivity";

const [emitNetInfo] = jest.mocked(NetInfo.addEventListener).mock.lastCall ?? [];

/** Makes the device report that it is online or offline. */
export const setOnline = (isConnected: boolean) =>
  act(() => emitNetInfo?.({ isConnected, isInternetReachable: isConnected } as Parameters<typeof emitNetInfo>[0]));
