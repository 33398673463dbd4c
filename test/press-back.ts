import { act } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

/** The phone's own back button. */
export const pressBack = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
