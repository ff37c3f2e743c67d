// Written by scripts/copy-icons.mjs. To add an icon, add it there.
/** The names of the kit's own icons; each stands in assets/kern-icons as "i-<name>.svg". */
export const ICON_NAMES = `
airplane arrow-down arrow-left arrow-right arrow-triangle-down-fill arrow-triangle-up-fill arrow-up
arrow-up-circle-fill arrow-up-right-diamond-fill arrowshape-right arrowshape-right-fill backspace
bank banknote banknote-fill barcode bell bell-fill block bolt book-fill bookmark bookmark-fill
bubble bubble-fill bubble-left-fill building building-columns-fill calculator calendar
calendar-check calendar-plus camera car car-fill card card-fill cards cars-fill cart-fill charity
chart-bar chart-line chart-pie chat check check-circle check-circle-fill checkmark chevron-down
chevron-left chevron-right chevron-up clear clipboard clock cog cog-fill coins contactless copy
copy-doc credit-card devices download download-alt edit education electricity ellipsis
ellipsis-vertical envelope exchange exclamation-circle exclamation-circle-fill exclamation-triangle
exclamationmark-triangle-fill expand-arrows expiration external-link eye eye-alter eye-slash
eye-slash-alter face-id family feedback file file-pdf file-text filter finger-id fingerprint folder
food gallery gift globe gold government grid grid-fill handshake headset history home home-alt
hourglass house house-fill id-card image income info-circle invoice invoice-fill key keyboard
language lifepreserver lightbulb-fill link list location lock lock-fill lock-open lock-open-fill
log-out login logout mail map map-pin map-pin-fill menu minus minus-circle-fill mobile mobile-alt
money multiply outcome package password pause pencil pencil-fill pencilandoutline percent phone
phone-arrow-down phone-fill phone2 pin play play-rectangle-fill plus plus-circle-fill print qr
qr-code question-circle questionmark-circle receipt receipt-fill refresh refresh-circle register
request requests rocket savings scan seal-check search settings share share-icon shield
shield-check shield-exclamation shop signature sim-card smiley smiley-meh smiley-sad snowflake sort
sparkles spinner stack stack-badge-plus stack-bagde stack-bagde-fill star star-fill star-outline
steering-wheel stop summary sun thumbs-up ticket time time-path timer times tools transfer
transfermoney trash trash-circle tray tray-arrow-down tray-arrow-up trays-fill trend-down trend-up
truck umbrella undo upload user user-alt user-plus users vault video video-fill-badge-checkmark
wallet water wifi work
`;
