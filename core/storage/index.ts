export { createKeptList } from './keptList';
export { changeKept, loadValue, local, readKept, readValue } from './local';
export {
  checkLocalIsHaveToken,
  filterTokenGoLogin,
  forgetSignIn,
  mayHideSignIn,
  readSignIn,
  type StoredSignIn,
} from './signIn';
