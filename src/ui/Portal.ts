export { default as Portal } from '@ant-design/react-native/es/portal';
