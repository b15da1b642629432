import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import ArrowUpLeft from 'lucide-react-native/icons/arrow-up-left';
import Bell from 'lucide-react-native/icons/bell';
import Book from 'lucide-react-native/icons/book';
import BookOpen from 'lucide-react-native/icons/book-open';
import Calendar from 'lucide-react-native/icons/calendar';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import ChevronsUp from 'lucide-react-native/icons/chevrons-up';
import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CirclePause from 'lucide-react-native/icons/circle-pause';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleX from 'lucide-react-native/icons/circle-x';
import ClipboardCheck from 'lucide-react-native/icons/clipboard-check';
import Clock from 'lucide-react-native/icons/clock';
import CloudUpload from 'lucide-react-native/icons/cloud-upload';
import Code from 'lucide-react-native/icons/code';
import Coins from 'lucide-react-native/icons/coins';
import Copy from 'lucide-react-native/icons/copy';
import Crown from 'lucide-react-native/icons/crown';
import Disc3 from 'lucide-react-native/icons/disc-3';
import Download from 'lucide-react-native/icons/download';
import Earth from 'lucide-react-native/icons/earth';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import FastForward from 'lucide-react-native/icons/fast-forward';
import FileOutput from 'lucide-react-native/icons/file-output';
import FileX from 'lucide-react-native/icons/file-x';
import Frown from 'lucide-react-native/icons/frown';
import Gift from 'lucide-react-native/icons/gift';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Heart from 'lucide-react-native/icons/heart';
import House from 'lucide-react-native/icons/house';
import Inbox from 'lucide-react-native/icons/inbox';
import Info from 'lucide-react-native/icons/info';
import Keyboard from 'lucide-react-native/icons/keyboard';
import Lock from 'lucide-react-native/icons/lock';
import MapPin from 'lucide-react-native/icons/map-pin';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Mic from 'lucide-react-native/icons/mic';
import Music from 'lucide-react-native/icons/music';
import Newspaper from 'lucide-react-native/icons/newspaper';
import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import Plus from 'lucide-react-native/icons/plus';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Rewind from 'lucide-react-native/icons/rewind';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import Search from 'lucide-react-native/icons/search';
import Settings from 'lucide-react-native/icons/settings';
import Share2 from 'lucide-react-native/icons/share-2';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import SkipBack from 'lucide-react-native/icons/skip-back';
import SkipForward from 'lucide-react-native/icons/skip-forward';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Smile from 'lucide-react-native/icons/smile';
import Square from 'lucide-react-native/icons/square';
import SquareCheck from 'lucide-react-native/icons/square-check';
import SquareMinus from 'lucide-react-native/icons/square-minus';
import SquarePen from 'lucide-react-native/icons/square-pen';
import SquarePlay from 'lucide-react-native/icons/square-play';
import Star from 'lucide-react-native/icons/star';
import StepBack from 'lucide-react-native/icons/step-back';
import StepForward from 'lucide-react-native/icons/step-forward';
import Tag from 'lucide-react-native/icons/tag';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import Trash from 'lucide-react-native/icons/trash';
import Trash2 from 'lucide-react-native/icons/trash-2';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import User from 'lucide-react-native/icons/user';
import UserPlus from 'lucide-react-native/icons/user-plus';
import UserRound from 'lucide-react-native/icons/user-round';
import Users from 'lucide-react-native/icons/users';
import Video from 'lucide-react-native/icons/video';
import Volume2 from 'lucide-react-native/icons/volume-2';
import Wallet from 'lucide-react-native/icons/wallet';
import X from 'lucide-react-native/icons/x';

/** Every icon of the app by the names that screens use; several names may share a drawing. */
export const icons = {
  adduser: UserPlus,
  area: MapPin,
  'arrow-up-left': ArrowUpLeft,
  bell: Bell,
  bells: Bell,
  book: Book,
  'book-open': BookOpen,
  'calendar-days': CalendarDays,
  'calendar-outline': Calendar,
  camrecorder: Video,
  check: Check,
  'check-circle': CircleCheck,
  'checkbox-blank-outline': Square,
  'checkbox-marked': SquareCheck,
  'checkbox-mixed': SquareMinus,
  checkcircle: CircleCheck,
  checked: CircleCheck,
  'chevron-down': ChevronDown,
  'chevron-left': ChevronLeft,
  'chevron-right': ChevronRight,
  'chevron-up': ChevronUp,
  'chevrons-up': ChevronsUp,
  'clipboard-check': ClipboardCheck,
  clock: Clock,
  close: X,
  'close-a': X,
  'close-circle': CircleX,
  'cloud-upload': CloudUpload,
  code: Code,
  coins: Coins,
  Copy: Copy,
  crown: Crown,
  'cube-outline': GraduationCap,
  delete: Trash2,
  disc: Disc3,
  down: ChevronDown,
  download: Download,
  earth: Earth,
  ellipsis: Ellipsis,
  ellipsis1: EllipsisVertical,
  'emoji-flirt': Smile,
  eye: Eye,
  'eye-off': EyeOff,
  'facebook-messenger': MessageCircle,
  'fast-forward': FastForward,
  'file-output': FileOutput,
  'file-x': FileX,
  frowning: Frown,
  'gift-outline': Gift,
  heart: Heart,
  'heart-outline': Heart,
  hearto: Heart,
  'help-circle': CircleQuestionMark,
  home: House,
  inbox: Inbox,
  'info-circle': Info,
  'ios-add-circle': CirclePlus,
  'ios-arrow-back': ArrowLeft,
  'ios-arrow-forward': ArrowRight,
  'ios-close-circle': CircleX,
  'ios-pricetags-outline': Tag,
  key: Lock,
  keyboard: Keyboard,
  left: ArrowLeft,
  like2: ThumbsUp,
  lock: Lock,
  message1: MessageCircle,
  mic: Mic,
  mobile: Smartphone,
  'more-horizontal': Ellipsis,
  'more-vertical': EllipsisVertical,
  music: Music,
  'newspaper-outline': Newspaper,
  pause: Pause,
  pausecircleo: CirclePause,
  phone: Smartphone,
  play: Play,
  plus: Plus,
  'radio-button-unchecked': Circle,
  'refresh-cw': RefreshCw,
  rewind: Rewind,
  right: ArrowRight,
  'rotate-ccw': RotateCcw,
  'rotate-cw': RotateCw,
  Safety: ShieldCheck,
  search: Search,
  search1: Search,
  setting: Settings,
  'share-2': Share2,
  sharealt: Share2,
  'skip-back': SkipBack,
  'skip-forward': SkipForward,
  sliders: SlidersHorizontal,
  'social-youtube': SquarePlay,
  sound: Volume2,
  'square-pen': SquarePen,
  star: Star,
  staro: Star,
  stepbackward: StepBack,
  stepforward: StepForward,
  team: Users,
  trash: Trash,
  'trending-up': TrendingUp,
  user: User,
  'user-round': UserRound,
  users: Users,
  'video-plus': Video,
  'wallet-outline': Wallet,
  'x-circle': CircleX,
};
