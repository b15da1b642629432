export { default as Provider } from '@ant-design/react-native/es/provider';
