import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

// What a client costs that does nothing: the measure for the real one.
registerRootComponent(() => <Text>blank</Text>);
