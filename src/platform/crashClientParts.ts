export {
  addBreadcrumb,
  appLoaded,
  captureException,
  init,
  reactNavigationIntegration,
  setContext,
  setTag,
  withScope,
  wrap,
} from '@sentry/react-native';
