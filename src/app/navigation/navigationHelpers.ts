/** One function for each destination, under one name. */
export * as navigationHelpers from '@/navigation/navigate';
