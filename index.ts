import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { askSignedIn } from './core/askSignedIn';
import { modelHide, popupShow } from './core/messages';
import { registerRoutes } from './core/navigation';
import { signInAgain } from './core/pages';
import { connectRequests } from './core/requests';
import { readAhead } from './core/startUp';
import { dispatch, getState, registerModel } from './core/store';
import { connectStudyTime } from './core/studyTime';
import { appVersionCtrl, connectUpdates } from './core/updates';
import { models } from './models';
import { answerQueue } from './models/answerQueue';
import { loadIconFont } from './platform/iconFont';
import { keepSplash } from './platform/splash';
import { Root } from './screens/Root';
import { routes } from './screens/routes';
import { refreshToken } from './services/signIn';
import { newReportUsageTime } from './services/studyReport';

keepSplash();
readAhead();
loadIconFont();
for (const model of models) registerModel(model);
registerRoutes(Object.keys(routes));

connectRequests({
  tokens: {
    get: () => getState().app,
    set: (access_token) => dispatch({ type: 'app/updateState', payload: { access_token } }),
  },
  refresh: refreshToken,
  relogin: signInAgain,
});
connectStudyTime({ report: (body) => askSignedIn(() => newReportUsageTime(body)) });
answerQueue.start();
connectUpdates({
  async showUpgrade(info) {
    const { UpgradePopup } = await import('./components/shell/UpgradePopup');
    const { createElement } = await import('react');
    const onUpgrade = () => appVersionCtrl.downloadFile(info.apkUrl);
    popupShow(createElement(UpgradePopup, { ...info, onUpgrade, onRefuse: modelHide }));
  },
});

AppRegistry.registerComponent('tvlApp', () => Root);
// The generated phone projects look for the client under the bundler's own name.
registerRootComponent(Root);
