/*
 * Runs pictures.ts with the tests' settings; its paths start at scripts/.
 */
import { defineConfig } from '@playwright/test';

import tests from '../playwright.config.ts';

export default defineConfig({ ...tests, testDir: '.', testMatch: 'pictures.ts', outputDir: '../test-results' });
