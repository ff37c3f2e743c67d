// Cuts the outlines of the kit's map out of the world atlas: `node scripts/cut-map.mjs`.
// They stand in the kit's assets and load when a map is first shown.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';

const countries = [
  'Saudi Arabia',
  'Kuwait',
  'Bahrain',
  'Qatar',
  'United Arab Emirates',
  'Oman',
  'Yemen',
  'Iraq',
  'Jordan',
  'Syria',
  'Lebanon',
  'Israel',
  'Palestine',
  'Egypt',
  'Sudan',
  'Eritrea',
  'Iran',
];

// Name in English, in Arabic, latitude, longitude, and the zoom level from which there is room for it.
const cities = [
  ['Riyadh', 'الرياض', 24.7136, 46.6753, 5],
  ['Jeddah', 'جدة', 21.4858, 39.1925, 5],
  ['Makkah', 'مكة المكرمة', 21.3891, 39.8579, 7],
  ['Madinah', 'المدينة المنورة', 24.5247, 39.5692, 5],
  ['Dammam', 'الدمام', 26.4207, 50.0888, 5],
  ['Khobar', 'الخبر', 26.2172, 50.1971, 9],
  ['Hofuf', 'الهفوف', 25.38, 49.5888, 7],
  ['Jubail', 'الجبيل', 27.0046, 49.646, 8],
  ['Taif', 'الطائف', 21.2703, 40.4158, 8],
  ['Tabuk', 'تبوك', 28.3838, 36.555, 5],
  ['Buraydah', 'بريدة', 26.326, 43.975, 6],
  ['Hail', 'حائل', 27.5114, 41.7208, 6],
  ['Abha', 'أبها', 18.2164, 42.5053, 5],
  ['Khamis Mushait', 'خميس مشيط', 18.3, 42.7333, 9],
  ['Najran', 'نجران', 17.5656, 44.2289, 6],
  ['Jazan', 'جازان', 16.8892, 42.5511, 7],
  ['Al Bahah', 'الباحة', 20.0129, 41.4677, 7],
  ['Yanbu', 'ينبع', 24.0895, 38.0618, 7],
  ['Arar', 'عرعر', 30.9753, 41.0381, 6],
  ['Sakaka', 'سكاكا', 29.9697, 40.2064, 6],
  ['Hafar Al Batin', 'حفر الباطن', 28.4342, 45.9636, 6],
  ['Al Kharj', 'الخرج', 24.1483, 47.305, 8],
  ['Kuwait City', 'الكويت', 29.3759, 47.9774, 6],
  ['Manama', 'المنامة', 26.2285, 50.586, 7],
  ['Doha', 'الدوحة', 25.2854, 51.531, 6],
  ['Abu Dhabi', 'أبوظبي', 24.4539, 54.3773, 6],
  ['Dubai', 'دبي', 25.2048, 55.2708, 7],
];

const atlas = JSON.parse(readFileSync('node_modules/world-atlas/countries-10m.json', 'utf8'));
const numbers = new Map();
const arcs = [];

/** Keeps an arc and answers its new number. A negative number means the arc walked backwards. */
const keepArc = (arc) => {
  if (Array.isArray(arc)) return arc.map(keepArc);
  const number = arc < 0 ? ~arc : arc;
  if (!numbers.has(number)) numbers.set(number, arcs.push(atlas.arcs[number]) - 1);
  return arc < 0 ? ~numbers.get(number) : numbers.get(number);
};

const geometries = countries.map((name) => {
  const { type, arcs: outline } = atlas.objects.countries.geometries.find(({ properties }) => properties.name === name);
  return { type, arcs: keepArc(outline), properties: { isHome: name === 'Saudi Arabia' } };
});

mkdirSync('src/kit/assets/map', { recursive: true });
writeFileSync(
  'src/kit/assets/map/outlines.json',
  JSON.stringify({
    cities: cities.map(([en, ar, lat, lng, zoom]) => ({ names: { en, ar }, lat, lng, zoom })),
    outlines: {
      type: 'Topology',
      transform: atlas.transform,
      arcs,
      objects: { countries: { type: 'GeometryCollection', geometries } },
    },
  }),
);
