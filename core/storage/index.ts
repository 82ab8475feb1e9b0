export { createKeptList } from './keptList';
export { local, readKept, readValue } from './local';
export { checkLocalIsHaveToken, filterTokenGoLogin, forgetSignIn, readSignIn, type StoredSignIn } from './signIn';
