const picture: { uri: string } = require('../../app/assets/images/launch/placeholderLaunch.png');

/** The browser's own image is there with the first drawing; the phones' would come a few steps later. */
export const LaunchPicture = () => <img alt="" src={picture.uri} style={{ width: '100%', height: '100%' }} />;
