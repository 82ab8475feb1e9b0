export { createKeptList } from './keptList';
export { local, readValue } from './local';
export { checkLocalIsHaveToken, filterTokenGoLogin, forgetSignIn, readSignIn, type StoredSignIn } from './signIn';
