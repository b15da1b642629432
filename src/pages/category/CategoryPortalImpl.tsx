export { default, screenProps } from './decorated/CategoryPagePortalImpl';
