import { serve } from './server.ts';

// Serves the built app with its bank on one origin, for the browser tests: `node --import tsx stand-in/main.ts FOLDER PORT`.
const port = await serve(Number(process.argv[3] ?? 0), { appFolder: process.argv[2] });
console.log(`ready http://localhost:${port}`);
