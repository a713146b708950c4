import { getNetworkStateAsync } from 'expo-network';

/** Whether the phone has a connection; false also when it can't tell. */
export const isConnected = () =>
  getNetworkStateAsync().then(
    (state) => state.isConnected === true,
    () => false,
  );
