import { registerRootComponent } from 'expo';
import { registerRoutes } from '../../core/navigation';
import { Root } from './Root';

registerRoutes(['HomeView', 'HomeNavigator']);
registerRootComponent(Root);
