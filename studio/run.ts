/*
 * Starts the studio on PORT, or on any free port without one.
 */
import { startStudio } from './server.ts';

const studio = await startStudio({ port: Number(process.env.PORT ?? 0) });
console.log(studio.url);
