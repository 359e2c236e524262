import { useRoute } from '@react-navigation/native';
import { Pressable, Text, View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';

/** Stands in for a screen that is still to be built. */
export function LaterScreen() {
  const { name } = useRoute();
  const { goBack } = useNavigation();
  return (
    <View>
      <Text accessibilityRole="header">{name.replace(/([a-z])([A-Z])/g, '$1 $2')}</Text>
      <Pressable accessibilityRole="button" onPress={goBack}>
        <Text>Back</Text>
      </Pressable>
    </View>
  );
}
