// Written by scripts/copy-icons.mjs. To add an icon, add it there.
/** The names of the kit's own icons; each stands in assets/kern-icons as "i-<name>.svg". */
export const ICON_NAMES = `
airplane airplane-fill arrow-down arrow-down-circle-fill arrow-down-left arrow-left arrow-right
arrow-triangle-down-fill arrow-triangle-up-fill arrow-up arrow-up-circle-fill arrow-up-right
arrow-up-right-diamond-fill arrowshape-right arrowshape-right-fill backspace bag bag-fill bank
bank-fill banknote banknote-fill barcode bell bell-fill bell-slash block bolt book book-fill
bookmark bookmark-fill briefcase briefcase-fill bubble bubble-fill bubble-left bubble-left-fill
building building-columns building-columns-fill bus calculator calendar calendar-check
calendar-fill calendar-plus camera camera-fill car car-fill card card-fill card-holder cards
cars-fill cart cart-fill charity chart chart-bar chart-line chart-pie chat check check-circle
check-circle-fill checkmark chevron-down chevron-left chevron-right chevron-up clear clear-fill
clipboard clock clock-fill cloud-slash coffee cog cog-fill coins coins-fill collapse-arrows compass
contactless copy copy-doc credit-card devices download download-alt drag edit education electricity
ellipsis ellipsis-vertical envelope exchange exclamation-circle exclamation-circle-fill
exclamation-triangle exclamationmark-triangle-fill expand-arrows expiration external-link eye
eye-alter eye-slash eye-slash-alter face-id family feedback file file-pdf file-plus file-text
file-text-fill filter finger-id fingerprint folder food gallery game gas-pump gift gift-fill globe
gold government grid grid-fill handshake headset health heart heart-fill history home home-alt
hourglass house house-fill id-card id-card-fill image image-fill income info-circle
info-circle-fill invoice invoice-fill key keyboard language lifepreserver lifepreserver-fill
lightbulb lightbulb-fill link list location lock lock-fill lock-open lock-open-fill log-out login
logout mail map map-pin map-pin-fill menu minus minus-circle minus-circle-fill mobile mobile-alt
mobile-fill money moon mosque multiply outcome package palette paperclip password pause pencil
pencil-fill pencilandoutline percent phone phone-arrow-down phone-fill phone2 piggy-bank pin play
play-rectangle-fill plus plus-circle plus-circle-fill print qr qr-code question-circle
questionmark-circle receipt receipt-fill refresh refresh-circle register request requests rocket
savings scales scan seal-check search settings share share-icon shield shield-check
shield-check-fill shield-exclamation shield-fill shop shop-fill signature sim-card smiley
smiley-meh smiley-sad snowflake sort sparkles spinner stack stack-badge-plus stack-bagde
stack-bagde-fill stamp star star-fill star-outline steering-wheel stop summary sun television
thumbs-down thumbs-up ticket time time-path timer times times-circle times-circle-fill tools
touch-id traffic transfer transfer-fill transfermoney trash trash-circle trash-fill tray
tray-arrow-down tray-arrow-up trays-fill trend-down trend-up trophy truck truck-fill umbrella
umbrella-fill undo upload user user-alt user-check user-circle user-circle-fill user-fill
user-minus user-plus users users-fill vault video video-fill video-fill-badge-checkmark wallet
wallet-fill water wifi wifi-slash work
`;
