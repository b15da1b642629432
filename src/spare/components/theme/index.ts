export { ThemeFastImage as FastImage } from '@/components/image/ThemeFastImage';
export { ImageUpload } from '@/components/imageUpload/ImageUpload';
export { ThemeButton as Button } from '@/components/theme/ThemeButton';
export { ThemeHeaderButton as HeaderButton } from '@/components/theme/ThemeHeaderButton';
export { ThemeImage as NetworkImage } from './ThemeImage';
export { ThemeVideoUpload as VideoUpload } from './ThemeVideoUpload';
