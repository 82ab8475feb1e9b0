export { createKeptList } from './keptList';
export { local, readValue } from './local';
export { checkLocalIsHaveToken, filterTokenGoLogin, readSignIn, type StoredSignIn } from './signIn';
