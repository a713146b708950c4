import { type ComponentType } from 'react';
import { RefreshControl as Native, type RefreshControlProps } from 'react-native';

export const RefreshControl: ComponentType<RefreshControlProps> = Native;
