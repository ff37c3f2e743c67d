// Written by scripts/copy-icons.mjs. To add an icon, add it there.
import i0 from '../../assets/kern-icons/i-airplane.svg' with { loader: 'text' };
import i1 from '../../assets/kern-icons/i-arrow-down.svg' with { loader: 'text' };
import i2 from '../../assets/kern-icons/i-arrow-left.svg' with { loader: 'text' };
import i3 from '../../assets/kern-icons/i-arrow-right.svg' with { loader: 'text' };
import i4 from '../../assets/kern-icons/i-arrow-triangle-down-fill.svg' with { loader: 'text' };
import i5 from '../../assets/kern-icons/i-arrow-triangle-up-fill.svg' with { loader: 'text' };
import i6 from '../../assets/kern-icons/i-arrow-up.svg' with { loader: 'text' };
import i7 from '../../assets/kern-icons/i-arrow-up-circle-fill.svg' with { loader: 'text' };
import i8 from '../../assets/kern-icons/i-arrow-up-right-diamond-fill.svg' with { loader: 'text' };
import i9 from '../../assets/kern-icons/i-arrowshape-right.svg' with { loader: 'text' };
import i10 from '../../assets/kern-icons/i-arrowshape-right-fill.svg' with { loader: 'text' };
import i11 from '../../assets/kern-icons/i-backspace.svg' with { loader: 'text' };
import i12 from '../../assets/kern-icons/i-bank.svg' with { loader: 'text' };
import i13 from '../../assets/kern-icons/i-banknote.svg' with { loader: 'text' };
import i14 from '../../assets/kern-icons/i-banknote-fill.svg' with { loader: 'text' };
import i15 from '../../assets/kern-icons/i-barcode.svg' with { loader: 'text' };
import i16 from '../../assets/kern-icons/i-bell.svg' with { loader: 'text' };
import i17 from '../../assets/kern-icons/i-bell-fill.svg' with { loader: 'text' };
import i18 from '../../assets/kern-icons/i-block.svg' with { loader: 'text' };
import i19 from '../../assets/kern-icons/i-bolt.svg' with { loader: 'text' };
import i20 from '../../assets/kern-icons/i-book-fill.svg' with { loader: 'text' };
import i21 from '../../assets/kern-icons/i-bookmark.svg' with { loader: 'text' };
import i22 from '../../assets/kern-icons/i-bookmark-fill.svg' with { loader: 'text' };
import i23 from '../../assets/kern-icons/i-bubble.svg' with { loader: 'text' };
import i24 from '../../assets/kern-icons/i-bubble-fill.svg' with { loader: 'text' };
import i25 from '../../assets/kern-icons/i-bubble-left-fill.svg' with { loader: 'text' };
import i26 from '../../assets/kern-icons/i-building.svg' with { loader: 'text' };
import i27 from '../../assets/kern-icons/i-building-columns-fill.svg' with { loader: 'text' };
import i28 from '../../assets/kern-icons/i-calculator.svg' with { loader: 'text' };
import i29 from '../../assets/kern-icons/i-calendar.svg' with { loader: 'text' };
import i30 from '../../assets/kern-icons/i-calendar-check.svg' with { loader: 'text' };
import i31 from '../../assets/kern-icons/i-calendar-plus.svg' with { loader: 'text' };
import i32 from '../../assets/kern-icons/i-camera.svg' with { loader: 'text' };
import i33 from '../../assets/kern-icons/i-car.svg' with { loader: 'text' };
import i34 from '../../assets/kern-icons/i-car-fill.svg' with { loader: 'text' };
import i35 from '../../assets/kern-icons/i-card.svg' with { loader: 'text' };
import i36 from '../../assets/kern-icons/i-card-fill.svg' with { loader: 'text' };
import i37 from '../../assets/kern-icons/i-cards.svg' with { loader: 'text' };
import i38 from '../../assets/kern-icons/i-cars-fill.svg' with { loader: 'text' };
import i39 from '../../assets/kern-icons/i-cart-fill.svg' with { loader: 'text' };
import i40 from '../../assets/kern-icons/i-charity.svg' with { loader: 'text' };
import i41 from '../../assets/kern-icons/i-chart-bar.svg' with { loader: 'text' };
import i42 from '../../assets/kern-icons/i-chart-line.svg' with { loader: 'text' };
import i43 from '../../assets/kern-icons/i-chart-pie.svg' with { loader: 'text' };
import i44 from '../../assets/kern-icons/i-chat.svg' with { loader: 'text' };
import i45 from '../../assets/kern-icons/i-check.svg' with { loader: 'text' };
import i46 from '../../assets/kern-icons/i-check-circle.svg' with { loader: 'text' };
import i47 from '../../assets/kern-icons/i-check-circle-fill.svg' with { loader: 'text' };
import i48 from '../../assets/kern-icons/i-checkmark.svg' with { loader: 'text' };
import i49 from '../../assets/kern-icons/i-chevron-down.svg' with { loader: 'text' };
import i50 from '../../assets/kern-icons/i-chevron-left.svg' with { loader: 'text' };
import i51 from '../../assets/kern-icons/i-chevron-right.svg' with { loader: 'text' };
import i52 from '../../assets/kern-icons/i-chevron-up.svg' with { loader: 'text' };
import i53 from '../../assets/kern-icons/i-clear.svg' with { loader: 'text' };
import i54 from '../../assets/kern-icons/i-clipboard.svg' with { loader: 'text' };
import i55 from '../../assets/kern-icons/i-clock.svg' with { loader: 'text' };
import i56 from '../../assets/kern-icons/i-cog.svg' with { loader: 'text' };
import i57 from '../../assets/kern-icons/i-cog-fill.svg' with { loader: 'text' };
import i58 from '../../assets/kern-icons/i-coins.svg' with { loader: 'text' };
import i59 from '../../assets/kern-icons/i-contactless.svg' with { loader: 'text' };
import i60 from '../../assets/kern-icons/i-copy.svg' with { loader: 'text' };
import i61 from '../../assets/kern-icons/i-copy-doc.svg' with { loader: 'text' };
import i62 from '../../assets/kern-icons/i-credit-card.svg' with { loader: 'text' };
import i63 from '../../assets/kern-icons/i-devices.svg' with { loader: 'text' };
import i64 from '../../assets/kern-icons/i-download.svg' with { loader: 'text' };
import i65 from '../../assets/kern-icons/i-download-alt.svg' with { loader: 'text' };
import i66 from '../../assets/kern-icons/i-edit.svg' with { loader: 'text' };
import i67 from '../../assets/kern-icons/i-education.svg' with { loader: 'text' };
import i68 from '../../assets/kern-icons/i-electricity.svg' with { loader: 'text' };
import i69 from '../../assets/kern-icons/i-ellipsis.svg' with { loader: 'text' };
import i70 from '../../assets/kern-icons/i-ellipsis-vertical.svg' with { loader: 'text' };
import i71 from '../../assets/kern-icons/i-envelope.svg' with { loader: 'text' };
import i72 from '../../assets/kern-icons/i-exchange.svg' with { loader: 'text' };
import i73 from '../../assets/kern-icons/i-exclamation-circle.svg' with { loader: 'text' };
import i74 from '../../assets/kern-icons/i-exclamation-circle-fill.svg' with { loader: 'text' };
import i75 from '../../assets/kern-icons/i-exclamation-triangle.svg' with { loader: 'text' };
import i76 from '../../assets/kern-icons/i-exclamationmark-triangle-fill.svg' with { loader: 'text' };
import i77 from '../../assets/kern-icons/i-expand-arrows.svg' with { loader: 'text' };
import i78 from '../../assets/kern-icons/i-expiration.svg' with { loader: 'text' };
import i79 from '../../assets/kern-icons/i-external-link.svg' with { loader: 'text' };
import i80 from '../../assets/kern-icons/i-eye.svg' with { loader: 'text' };
import i81 from '../../assets/kern-icons/i-eye-alter.svg' with { loader: 'text' };
import i82 from '../../assets/kern-icons/i-eye-slash.svg' with { loader: 'text' };
import i83 from '../../assets/kern-icons/i-eye-slash-alter.svg' with { loader: 'text' };
import i84 from '../../assets/kern-icons/i-face-id.svg' with { loader: 'text' };
import i85 from '../../assets/kern-icons/i-family.svg' with { loader: 'text' };
import i86 from '../../assets/kern-icons/i-feedback.svg' with { loader: 'text' };
import i87 from '../../assets/kern-icons/i-file.svg' with { loader: 'text' };
import i88 from '../../assets/kern-icons/i-file-pdf.svg' with { loader: 'text' };
import i89 from '../../assets/kern-icons/i-file-text.svg' with { loader: 'text' };
import i90 from '../../assets/kern-icons/i-filter.svg' with { loader: 'text' };
import i91 from '../../assets/kern-icons/i-finger-id.svg' with { loader: 'text' };
import i92 from '../../assets/kern-icons/i-fingerprint.svg' with { loader: 'text' };
import i93 from '../../assets/kern-icons/i-folder.svg' with { loader: 'text' };
import i94 from '../../assets/kern-icons/i-food.svg' with { loader: 'text' };
import i95 from '../../assets/kern-icons/i-gallery.svg' with { loader: 'text' };
import i96 from '../../assets/kern-icons/i-gift.svg' with { loader: 'text' };
import i97 from '../../assets/kern-icons/i-globe.svg' with { loader: 'text' };
import i98 from '../../assets/kern-icons/i-gold.svg' with { loader: 'text' };
import i99 from '../../assets/kern-icons/i-government.svg' with { loader: 'text' };
import i100 from '../../assets/kern-icons/i-grid.svg' with { loader: 'text' };
import i101 from '../../assets/kern-icons/i-grid-fill.svg' with { loader: 'text' };
import i102 from '../../assets/kern-icons/i-handshake.svg' with { loader: 'text' };
import i103 from '../../assets/kern-icons/i-headset.svg' with { loader: 'text' };
import i104 from '../../assets/kern-icons/i-history.svg' with { loader: 'text' };
import i105 from '../../assets/kern-icons/i-home.svg' with { loader: 'text' };
import i106 from '../../assets/kern-icons/i-home-alt.svg' with { loader: 'text' };
import i107 from '../../assets/kern-icons/i-hourglass.svg' with { loader: 'text' };
import i108 from '../../assets/kern-icons/i-house.svg' with { loader: 'text' };
import i109 from '../../assets/kern-icons/i-house-fill.svg' with { loader: 'text' };
import i110 from '../../assets/kern-icons/i-id-card.svg' with { loader: 'text' };
import i111 from '../../assets/kern-icons/i-image.svg' with { loader: 'text' };
import i112 from '../../assets/kern-icons/i-income.svg' with { loader: 'text' };
import i113 from '../../assets/kern-icons/i-info-circle.svg' with { loader: 'text' };
import i114 from '../../assets/kern-icons/i-invoice.svg' with { loader: 'text' };
import i115 from '../../assets/kern-icons/i-invoice-fill.svg' with { loader: 'text' };
import i116 from '../../assets/kern-icons/i-key.svg' with { loader: 'text' };
import i117 from '../../assets/kern-icons/i-keyboard.svg' with { loader: 'text' };
import i118 from '../../assets/kern-icons/i-language.svg' with { loader: 'text' };
import i119 from '../../assets/kern-icons/i-lifepreserver.svg' with { loader: 'text' };
import i120 from '../../assets/kern-icons/i-lightbulb-fill.svg' with { loader: 'text' };
import i121 from '../../assets/kern-icons/i-link.svg' with { loader: 'text' };
import i122 from '../../assets/kern-icons/i-list.svg' with { loader: 'text' };
import i123 from '../../assets/kern-icons/i-location.svg' with { loader: 'text' };
import i124 from '../../assets/kern-icons/i-lock.svg' with { loader: 'text' };
import i125 from '../../assets/kern-icons/i-lock-fill.svg' with { loader: 'text' };
import i126 from '../../assets/kern-icons/i-lock-open.svg' with { loader: 'text' };
import i127 from '../../assets/kern-icons/i-lock-open-fill.svg' with { loader: 'text' };
import i128 from '../../assets/kern-icons/i-log-out.svg' with { loader: 'text' };
import i129 from '../../assets/kern-icons/i-login.svg' with { loader: 'text' };
import i130 from '../../assets/kern-icons/i-logout.svg' with { loader: 'text' };
import i131 from '../../assets/kern-icons/i-mail.svg' with { loader: 'text' };
import i132 from '../../assets/kern-icons/i-map.svg' with { loader: 'text' };
import i133 from '../../assets/kern-icons/i-map-pin.svg' with { loader: 'text' };
import i134 from '../../assets/kern-icons/i-map-pin-fill.svg' with { loader: 'text' };
import i135 from '../../assets/kern-icons/i-menu.svg' with { loader: 'text' };
import i136 from '../../assets/kern-icons/i-minus.svg' with { loader: 'text' };
import i137 from '../../assets/kern-icons/i-minus-circle-fill.svg' with { loader: 'text' };
import i138 from '../../assets/kern-icons/i-mobile.svg' with { loader: 'text' };
import i139 from '../../assets/kern-icons/i-mobile-alt.svg' with { loader: 'text' };
import i140 from '../../assets/kern-icons/i-money.svg' with { loader: 'text' };
import i141 from '../../assets/kern-icons/i-multiply.svg' with { loader: 'text' };
import i142 from '../../assets/kern-icons/i-outcome.svg' with { loader: 'text' };
import i143 from '../../assets/kern-icons/i-package.svg' with { loader: 'text' };
import i144 from '../../assets/kern-icons/i-password.svg' with { loader: 'text' };
import i145 from '../../assets/kern-icons/i-pause.svg' with { loader: 'text' };
import i146 from '../../assets/kern-icons/i-pencil.svg' with { loader: 'text' };
import i147 from '../../assets/kern-icons/i-pencil-fill.svg' with { loader: 'text' };
import i148 from '../../assets/kern-icons/i-pencilandoutline.svg' with { loader: 'text' };
import i149 from '../../assets/kern-icons/i-percent.svg' with { loader: 'text' };
import i150 from '../../assets/kern-icons/i-phone.svg' with { loader: 'text' };
import i151 from '../../assets/kern-icons/i-phone-arrow-down.svg' with { loader: 'text' };
import i152 from '../../assets/kern-icons/i-phone-fill.svg' with { loader: 'text' };
import i153 from '../../assets/kern-icons/i-phone2.svg' with { loader: 'text' };
import i154 from '../../assets/kern-icons/i-pin.svg' with { loader: 'text' };
import i155 from '../../assets/kern-icons/i-play.svg' with { loader: 'text' };
import i156 from '../../assets/kern-icons/i-play-rectangle-fill.svg' with { loader: 'text' };
import i157 from '../../assets/kern-icons/i-plus.svg' with { loader: 'text' };
import i158 from '../../assets/kern-icons/i-plus-circle-fill.svg' with { loader: 'text' };
import i159 from '../../assets/kern-icons/i-print.svg' with { loader: 'text' };
import i160 from '../../assets/kern-icons/i-qr.svg' with { loader: 'text' };
import i161 from '../../assets/kern-icons/i-qr-code.svg' with { loader: 'text' };
import i162 from '../../assets/kern-icons/i-question-circle.svg' with { loader: 'text' };
import i163 from '../../assets/kern-icons/i-questionmark-circle.svg' with { loader: 'text' };
import i164 from '../../assets/kern-icons/i-receipt.svg' with { loader: 'text' };
import i165 from '../../assets/kern-icons/i-receipt-fill.svg' with { loader: 'text' };
import i166 from '../../assets/kern-icons/i-refresh.svg' with { loader: 'text' };
import i167 from '../../assets/kern-icons/i-refresh-circle.svg' with { loader: 'text' };
import i168 from '../../assets/kern-icons/i-register.svg' with { loader: 'text' };
import i169 from '../../assets/kern-icons/i-request.svg' with { loader: 'text' };
import i170 from '../../assets/kern-icons/i-requests.svg' with { loader: 'text' };
import i171 from '../../assets/kern-icons/i-rocket.svg' with { loader: 'text' };
import i172 from '../../assets/kern-icons/i-savings.svg' with { loader: 'text' };
import i173 from '../../assets/kern-icons/i-scan.svg' with { loader: 'text' };
import i174 from '../../assets/kern-icons/i-seal-check.svg' with { loader: 'text' };
import i175 from '../../assets/kern-icons/i-search.svg' with { loader: 'text' };
import i176 from '../../assets/kern-icons/i-settings.svg' with { loader: 'text' };
import i177 from '../../assets/kern-icons/i-share.svg' with { loader: 'text' };
import i178 from '../../assets/kern-icons/i-share-icon.svg' with { loader: 'text' };
import i179 from '../../assets/kern-icons/i-shield.svg' with { loader: 'text' };
import i180 from '../../assets/kern-icons/i-shield-check.svg' with { loader: 'text' };
import i181 from '../../assets/kern-icons/i-shield-exclamation.svg' with { loader: 'text' };
import i182 from '../../assets/kern-icons/i-shop.svg' with { loader: 'text' };
import i183 from '../../assets/kern-icons/i-signature.svg' with { loader: 'text' };
import i184 from '../../assets/kern-icons/i-sim-card.svg' with { loader: 'text' };
import i185 from '../../assets/kern-icons/i-smiley.svg' with { loader: 'text' };
import i186 from '../../assets/kern-icons/i-smiley-meh.svg' with { loader: 'text' };
import i187 from '../../assets/kern-icons/i-smiley-sad.svg' with { loader: 'text' };
import i188 from '../../assets/kern-icons/i-snowflake.svg' with { loader: 'text' };
import i189 from '../../assets/kern-icons/i-sort.svg' with { loader: 'text' };
import i190 from '../../assets/kern-icons/i-sparkles.svg' with { loader: 'text' };
import i191 from '../../assets/kern-icons/i-spinner.svg' with { loader: 'text' };
import i192 from '../../assets/kern-icons/i-stack.svg' with { loader: 'text' };
import i193 from '../../assets/kern-icons/i-stack-badge-plus.svg' with { loader: 'text' };
import i194 from '../../assets/kern-icons/i-stack-bagde.svg' with { loader: 'text' };
import i195 from '../../assets/kern-icons/i-stack-bagde-fill.svg' with { loader: 'text' };
import i196 from '../../assets/kern-icons/i-star.svg' with { loader: 'text' };
import i197 from '../../assets/kern-icons/i-star-fill.svg' with { loader: 'text' };
import i198 from '../../assets/kern-icons/i-star-outline.svg' with { loader: 'text' };
import i199 from '../../assets/kern-icons/i-steering-wheel.svg' with { loader: 'text' };
import i200 from '../../assets/kern-icons/i-stop.svg' with { loader: 'text' };
import i201 from '../../assets/kern-icons/i-summary.svg' with { loader: 'text' };
import i202 from '../../assets/kern-icons/i-sun.svg' with { loader: 'text' };
import i203 from '../../assets/kern-icons/i-thumbs-up.svg' with { loader: 'text' };
import i204 from '../../assets/kern-icons/i-ticket.svg' with { loader: 'text' };
import i205 from '../../assets/kern-icons/i-time.svg' with { loader: 'text' };
import i206 from '../../assets/kern-icons/i-time-path.svg' with { loader: 'text' };
import i207 from '../../assets/kern-icons/i-timer.svg' with { loader: 'text' };
import i208 from '../../assets/kern-icons/i-times.svg' with { loader: 'text' };
import i209 from '../../assets/kern-icons/i-tools.svg' with { loader: 'text' };
import i210 from '../../assets/kern-icons/i-transfer.svg' with { loader: 'text' };
import i211 from '../../assets/kern-icons/i-transfermoney.svg' with { loader: 'text' };
import i212 from '../../assets/kern-icons/i-trash.svg' with { loader: 'text' };
import i213 from '../../assets/kern-icons/i-trash-circle.svg' with { loader: 'text' };
import i214 from '../../assets/kern-icons/i-tray.svg' with { loader: 'text' };
import i215 from '../../assets/kern-icons/i-tray-arrow-down.svg' with { loader: 'text' };
import i216 from '../../assets/kern-icons/i-tray-arrow-up.svg' with { loader: 'text' };
import i217 from '../../assets/kern-icons/i-trays-fill.svg' with { loader: 'text' };
import i218 from '../../assets/kern-icons/i-trend-down.svg' with { loader: 'text' };
import i219 from '../../assets/kern-icons/i-trend-up.svg' with { loader: 'text' };
import i220 from '../../assets/kern-icons/i-truck.svg' with { loader: 'text' };
import i221 from '../../assets/kern-icons/i-umbrella.svg' with { loader: 'text' };
import i222 from '../../assets/kern-icons/i-undo.svg' with { loader: 'text' };
import i223 from '../../assets/kern-icons/i-upload.svg' with { loader: 'text' };
import i224 from '../../assets/kern-icons/i-user.svg' with { loader: 'text' };
import i225 from '../../assets/kern-icons/i-user-alt.svg' with { loader: 'text' };
import i226 from '../../assets/kern-icons/i-user-plus.svg' with { loader: 'text' };
import i227 from '../../assets/kern-icons/i-users.svg' with { loader: 'text' };
import i228 from '../../assets/kern-icons/i-vault.svg' with { loader: 'text' };
import i229 from '../../assets/kern-icons/i-video.svg' with { loader: 'text' };
import i230 from '../../assets/kern-icons/i-video-fill-badge-checkmark.svg' with { loader: 'text' };
import i231 from '../../assets/kern-icons/i-wallet.svg' with { loader: 'text' };
import i232 from '../../assets/kern-icons/i-water.svg' with { loader: 'text' };
import i233 from '../../assets/kern-icons/i-wifi.svg' with { loader: 'text' };
import i234 from '../../assets/kern-icons/i-work.svg' with { loader: 'text' };

/** The markup of the kit's own icons by their names. */
export const ICON_PICTURES: Record<string, string> = {
  airplane: i0,
  'arrow-down': i1,
  'arrow-left': i2,
  'arrow-right': i3,
  'arrow-triangle-down-fill': i4,
  'arrow-triangle-up-fill': i5,
  'arrow-up': i6,
  'arrow-up-circle-fill': i7,
  'arrow-up-right-diamond-fill': i8,
  'arrowshape-right': i9,
  'arrowshape-right-fill': i10,
  backspace: i11,
  bank: i12,
  banknote: i13,
  'banknote-fill': i14,
  barcode: i15,
  bell: i16,
  'bell-fill': i17,
  block: i18,
  bolt: i19,
  'book-fill': i20,
  bookmark: i21,
  'bookmark-fill': i22,
  bubble: i23,
  'bubble-fill': i24,
  'bubble-left-fill': i25,
  building: i26,
  'building-columns-fill': i27,
  calculator: i28,
  calendar: i29,
  'calendar-check': i30,
  'calendar-plus': i31,
  camera: i32,
  car: i33,
  'car-fill': i34,
  card: i35,
  'card-fill': i36,
  cards: i37,
  'cars-fill': i38,
  'cart-fill': i39,
  charity: i40,
  'chart-bar': i41,
  'chart-line': i42,
  'chart-pie': i43,
  chat: i44,
  check: i45,
  'check-circle': i46,
  'check-circle-fill': i47,
  checkmark: i48,
  'chevron-down': i49,
  'chevron-left': i50,
  'chevron-right': i51,
  'chevron-up': i52,
  clear: i53,
  clipboard: i54,
  clock: i55,
  cog: i56,
  'cog-fill': i57,
  coins: i58,
  contactless: i59,
  copy: i60,
  'copy-doc': i61,
  'credit-card': i62,
  devices: i63,
  download: i64,
  'download-alt': i65,
  edit: i66,
  education: i67,
  electricity: i68,
  ellipsis: i69,
  'ellipsis-vertical': i70,
  envelope: i71,
  exchange: i72,
  'exclamation-circle': i73,
  'exclamation-circle-fill': i74,
  'exclamation-triangle': i75,
  'exclamationmark-triangle-fill': i76,
  'expand-arrows': i77,
  expiration: i78,
  'external-link': i79,
  eye: i80,
  'eye-alter': i81,
  'eye-slash': i82,
  'eye-slash-alter': i83,
  'face-id': i84,
  family: i85,
  feedback: i86,
  file: i87,
  'file-pdf': i88,
  'file-text': i89,
  filter: i90,
  'finger-id': i91,
  fingerprint: i92,
  folder: i93,
  food: i94,
  gallery: i95,
  gift: i96,
  globe: i97,
  gold: i98,
  government: i99,
  grid: i100,
  'grid-fill': i101,
  handshake: i102,
  headset: i103,
  history: i104,
  home: i105,
  'home-alt': i106,
  hourglass: i107,
  house: i108,
  'house-fill': i109,
  'id-card': i110,
  image: i111,
  income: i112,
  'info-circle': i113,
  invoice: i114,
  'invoice-fill': i115,
  key: i116,
  keyboard: i117,
  language: i118,
  lifepreserver: i119,
  'lightbulb-fill': i120,
  link: i121,
  list: i122,
  location: i123,
  lock: i124,
  'lock-fill': i125,
  'lock-open': i126,
  'lock-open-fill': i127,
  'log-out': i128,
  login: i129,
  logout: i130,
  mail: i131,
  map: i132,
  'map-pin': i133,
  'map-pin-fill': i134,
  menu: i135,
  minus: i136,
  'minus-circle-fill': i137,
  mobile: i138,
  'mobile-alt': i139,
  money: i140,
  multiply: i141,
  outcome: i142,
  package: i143,
  password: i144,
  pause: i145,
  pencil: i146,
  'pencil-fill': i147,
  pencilandoutline: i148,
  percent: i149,
  phone: i150,
  'phone-arrow-down': i151,
  'phone-fill': i152,
  phone2: i153,
  pin: i154,
  play: i155,
  'play-rectangle-fill': i156,
  plus: i157,
  'plus-circle-fill': i158,
  print: i159,
  qr: i160,
  'qr-code': i161,
  'question-circle': i162,
  'questionmark-circle': i163,
  receipt: i164,
  'receipt-fill': i165,
  refresh: i166,
  'refresh-circle': i167,
  register: i168,
  request: i169,
  requests: i170,
  rocket: i171,
  savings: i172,
  scan: i173,
  'seal-check': i174,
  search: i175,
  settings: i176,
  share: i177,
  'share-icon': i178,
  shield: i179,
  'shield-check': i180,
  'shield-exclamation': i181,
  shop: i182,
  signature: i183,
  'sim-card': i184,
  smiley: i185,
  'smiley-meh': i186,
  'smiley-sad': i187,
  snowflake: i188,
  sort: i189,
  sparkles: i190,
  spinner: i191,
  stack: i192,
  'stack-badge-plus': i193,
  'stack-bagde': i194,
  'stack-bagde-fill': i195,
  star: i196,
  'star-fill': i197,
  'star-outline': i198,
  'steering-wheel': i199,
  stop: i200,
  summary: i201,
  sun: i202,
  'thumbs-up': i203,
  ticket: i204,
  time: i205,
  'time-path': i206,
  timer: i207,
  times: i208,
  tools: i209,
  transfer: i210,
  transfermoney: i211,
  trash: i212,
  'trash-circle': i213,
  tray: i214,
  'tray-arrow-down': i215,
  'tray-arrow-up': i216,
  'trays-fill': i217,
  'trend-down': i218,
  'trend-up': i219,
  truck: i220,
  umbrella: i221,
  undo: i222,
  upload: i223,
  user: i224,
  'user-alt': i225,
  'user-plus': i226,
  users: i227,
  vault: i228,
  video: i229,
  'video-fill-badge-checkmark': i230,
  wallet: i231,
  water: i232,
  wifi: i233,
  work: i234,
};
