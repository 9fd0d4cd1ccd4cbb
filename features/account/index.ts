export { useAmbrixUserProfileHook } from "./useAmbrixUserProfileHook";
export { useBridgeKeeperAccessTokenHook } from "./useBridgeKeeperAccessTokenHook";
export { useLogoutHook } from "./useLogoutHook";
export { useToggleLoginModalHook } from "./useToggleLoginModalHook";
export { useUserProfileHook } from "./useUserProfileHook";
