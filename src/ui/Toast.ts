export { default as Toast } from '@ant-design/react-native/es/toast';
export { default as ToastContainer } from '@ant-design/react-native/es/toast/ToastContainer';
