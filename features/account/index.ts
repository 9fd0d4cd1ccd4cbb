export { useChangePasswordHook } from "./login/useChangePasswordHook";
export { useLoginRegisterHook } from "./login/useLoginRegisterHook";
export { useVerifyOTPHook } from "./login/useVerifyOTPHook";
export { useAmbrixUserProfileHook } from "./useAmbrixUserProfileHook";
export { useBridgeKeeperAccessTokenHook } from "./useBridgeKeeperAccessTokenHook";
export { useLogoutHook } from "./useLogoutHook";
export { useToggleLoginModalHook } from "./useToggleLoginModalHook";
export { useUserProfileHook } from "./useUserProfileHook";
