import { env } from '@/core/env';

export const gesHomePage = `${env.GES_URL}/`;
export const urlGESExport = `${env.GES_URL}/export/properties`;
