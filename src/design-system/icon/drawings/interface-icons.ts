import { __iconData as arrowDown } from 'lucide-react-native/icons/arrow-down';
import { __iconData as arrowLeft } from 'lucide-react-native/icons/arrow-left';
import { __iconData as arrowRight } from 'lucide-react-native/icons/arrow-right';
import { __iconData as arrowUp } from 'lucide-react-native/icons/arrow-up';
import { __iconData as badgeCheck } from 'lucide-react-native/icons/badge-check';
import { __iconData as bell } from 'lucide-react-native/icons/bell';
import { __iconData as bellOff } from 'lucide-react-native/icons/bell-off';
import { __iconData as bellRing } from 'lucide-react-native/icons/bell-ring';
import { __iconData as calendar } from 'lucide-react-native/icons/calendar';
import { __iconData as calendarDays } from 'lucide-react-native/icons/calendar-days';
import { __iconData as camera } from 'lucide-react-native/icons/camera';
import { __iconData as check } from 'lucide-react-native/icons/check';
import { __iconData as chevronDown } from 'lucide-react-native/icons/chevron-down';
import { __iconData as chevronLeft } from 'lucide-react-native/icons/chevron-left';
import { __iconData as chevronRight } from 'lucide-react-native/icons/chevron-right';
import { __iconData as chevronUp } from 'lucide-react-native/icons/chevron-up';
import { __iconData as circleCheck } from 'lucide-react-native/icons/circle-check';
import { __iconData as circleCheckBig } from 'lucide-react-native/icons/circle-check-big';
import { __iconData as circlePlay } from 'lucide-react-native/icons/circle-play';
import { __iconData as circleQuestionMark } from 'lucide-react-native/icons/circle-question-mark';
import { __iconData as circleUserRound } from 'lucide-react-native/icons/circle-user-round';
import { __iconData as circleX } from 'lucide-react-native/icons/circle-x';
import { __iconData as clock } from 'lucide-react-native/icons/clock';
import { __iconData as ellipsis } from 'lucide-react-native/icons/ellipsis';
import { __iconData as externalLink } from 'lucide-react-native/icons/external-link';
import { __iconData as eye } from 'lucide-react-native/icons/eye';
import { __iconData as eyeOff } from 'lucide-react-native/icons/eye-off';
import { __iconData as faceNeutral } from 'lucide-react-native/icons/face-neutral';
import { __iconData as faceSlightlyFrowning } from 'lucide-react-native/icons/face-slightly-frowning';
import { __iconData as faceSlightlySmiling } from 'lucide-react-native/icons/face-slightly-smiling';
import { __iconData as fileText } from 'lucide-react-native/icons/file-text';
import { __iconData as flag } from 'lucide-react-native/icons/flag';
import { __iconData as flaskConical } from 'lucide-react-native/icons/flask-conical';
import { __iconData as heart } from 'lucide-react-native/icons/heart';
import { __iconData as info } from 'lucide-react-native/icons/info';
import { __iconData as layoutDashboard } from 'lucide-react-native/icons/layout-dashboard';
import { __iconData as lightbulb } from 'lucide-react-native/icons/lightbulb';
import { __iconData as list } from 'lucide-react-native/icons/list';
import { __iconData as lockKeyhole } from 'lucide-react-native/icons/lock-keyhole';
import { __iconData as logOut } from 'lucide-react-native/icons/log-out';
import { __iconData as mail } from 'lucide-react-native/icons/mail';
import { __iconData as mailCheck } from 'lucide-react-native/icons/mail-check';
import { __iconData as maximize2 } from 'lucide-react-native/icons/maximize-2';
import { __iconData as megaphone } from 'lucide-react-native/icons/megaphone';
import { __iconData as minus } from 'lucide-react-native/icons/minus';
import { __iconData as moon } from 'lucide-react-native/icons/moon';
import { __iconData as pencil } from 'lucide-react-native/icons/pencil';
import { __iconData as phone } from 'lucide-react-native/icons/phone';
import { __iconData as plus } from 'lucide-react-native/icons/plus';
import { __iconData as rocket } from 'lucide-react-native/icons/rocket';
import { __iconData as rotateCcwClock } from 'lucide-react-native/icons/rotate-ccw-clock';
import { __iconData as rotateCw } from 'lucide-react-native/icons/rotate-cw';
import { __iconData as scanEye } from 'lucide-react-native/icons/scan-eye';
import { __iconData as search } from 'lucide-react-native/icons/search';
import { __iconData as settings } from 'lucide-react-native/icons/settings';
import { __iconData as share } from 'lucide-react-native/icons/share';
import { __iconData as share2 } from 'lucide-react-native/icons/share-2';
import { __iconData as slidersHorizontal } from 'lucide-react-native/icons/sliders-horizontal';
import { __iconData as sparkle } from 'lucide-react-native/icons/sparkle';
import { __iconData as sparkles } from 'lucide-react-native/icons/sparkles';
import { __iconData as square } from 'lucide-react-native/icons/square';
import { __iconData as squareArrowUpRightExit } from 'lucide-react-native/icons/square-arrow-up-right-exit';
import { __iconData as squareCheck } from 'lucide-react-native/icons/square-check';
import { __iconData as star } from 'lucide-react-native/icons/star';
import { __iconData as sun } from 'lucide-react-native/icons/sun';
import { __iconData as trash } from 'lucide-react-native/icons/trash';
import { __iconData as undo2 } from 'lucide-react-native/icons/undo-2';
import { __iconData as x } from 'lucide-react-native/icons/x';

import { bold, cutout, outline, solid } from './glyph';

export const interfaceIcons = {
  account: outline(circleUserRound),
  aiIcon: outline(sparkles),
  alertInformation: outline(info),
  alertOff: outline(bellOff),
  alertOn: outline(bellRing),
  alertValidated: outline(badgeCheck),
  announcement: outline(megaphone),
  apple: solid(
    'M12 8.5C8 6 4.5 8.5 4.5 12.5S7.5 22 10 21c1.3-.5 2.7-.5 4 0 2.5 1 5.5-4.5 5.5-8.5S16 6 12 8.5zM12.5 5c0-1.5 1-2.5 2.5-2.5 0 1.5-1 2.5-2.5 2.5z',
  ),
  arrowDown: outline(arrowDown),
  arrowDownMedium: bold(arrowDown),
  arrowLeft: outline(arrowLeft),
  arrowRight: outline(arrowRight),
  arrowUndo: outline(undo2),
  arrowUp: outline(arrowUp),
  arrowUpMedium: bold(arrowUp),
  bin: outline(trash),
  calendar: outline(calendar),
  call: outline(phone),
  checkbox: outline(square),
  checkboxChecked: outline(squareCheck),
  chevronDown: outline(chevronDown),
  chevronLeft: outline(chevronLeft),
  chevronRight: outline(chevronRight),
  chevronUp: outline(chevronUp),
  circleTick: outline(circleCheck),
  clear: outline(circleX),
  close: outline(x),
  closeLarge: outline('M4 4l16 16M20 4 4 20'),
  dashboard: outline(layoutDashboard),
  dateRange: outline(calendarDays),
  document: outline(fileText),
  edit: outline(pencil),
  emojiHappy: outline(faceSlightlySmiling),
  emojiNeutral: outline(faceNeutral),
  emojiSad: outline(faceSlightlyFrowning),
  exit: outline(logOut),
  externalLink: outline(externalLink),
  filters: outline(slidersHorizontal),
  flag: outline(flag),
  fullscreen: outline(maximize2),
  gallery: outline(camera),
  google: bold('M18 6a8.5 8.5 0 1 0 2.5 6h-8'),
  greyCheckboxChecked: cutout(
    'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM6.8 12.4l3.7 3.7 6.8-6.8L16 8l-5.5 5.5-2.4-2.4z',
  ),
  heart: outline(heart),
  history: outline(rotateCcwClock),
  iconBrowserDark: outline(squareArrowUpRightExit),
  iconBrowserLight: outline(squareArrowUpRightExit),
  iconHelp: outline(circleQuestionMark),
  iconSuccess: outline(circleCheckBig),
  leadSuccess: outline(mailCheck),
  lightBulb: outline(lightbulb),
  list: outline(list),
  lock: outline(lockKeyhole),
  mail: outline(mail),
  menuMoreHorizontal: bold(ellipsis),
  minus: outline(minus),
  moon: outline(moon),
  new: solid(sparkle),
  notificationOff: outline(bellOff),
  notificationOn: outline(bell),
  passwordHidden: outline(eyeOff),
  passwordVisible: outline(eye),
  plus: outline(plus),
  preview: outline(scanEye),
  production: outline(rocket),
  refresh: outline(rotateCw),
  sandbox: outline(flaskConical),
  save: outline(heart),
  saved: solid(heart),
  search: outline(search),
  settings: outline(settings),
  shareAndroid: outline(share2),
  shareIos: outline(share),
  starFilled: solid(star),
  starOutline: outline(star),
  starRateFilled: solid(star),
  sun: outline(sun),
  tick: outline(check),
  time: outline(clock),
  video: outline(circlePlay),
  visibilityHidden: outline(eyeOff),
};
