import { Easing } from 'react-native';

export const ease = Easing.elastic(0.7);
