import { serve } from './server.ts';

// Serves the built app with its bank on one origin, for the browser tests: `node --import tsx stand-in/main.ts FOLDER PORT`.
const [appFolder, wanted] = process.argv.slice(2);
const port = await serve(Number(wanted ?? 0), { appFolder, host: process.env['BANK_HOST'] });
console.log(`ready http://localhost:${port}`);
