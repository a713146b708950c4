/*
 * Runs the whole backend inside a test, without a network: each request is handed straight to the
 * app that would listen on its port. send and sendForBytes share ask and differ only in whether
 * the body is decoded to text.
 */
import type { HttpRequest } from '../platform/http';
import { createBackend } from './app';

/**
 * The test mocks platform/http with this module, so the real Answer has to be fetched past the
 * mock.
 */
const { Answer } = jest.requireActual<typeof import('../platform/http')>('../platform/http');

/**
 * Takes the place of `platform/http` in a test file, which then has a whole backend of its own:
 * `jest.mock('../platform/http', () => jest.requireActual('../sample-backend/inProcess'))`.
 */
export const backend = createBackend();

const { api, journeys, gateway } = backend;
/**
 * The URL of a request must carry one of these ports; with another there is no app to call.
 */
const apps: Record<string, typeof api> = { 4000: api, 4001: journeys, 4002: gateway };

async function ask({ method, url, headers, body, onUpload, onDownload }: HttpRequest) {
  const request = new Request(url, { method, headers, body: method === 'GET' ? null : body });
  const response = await apps[new URL(url).port].fetch(request);
  onUpload?.(1, 1);
  const bytes = await response.arrayBuffer();
  onDownload?.(bytes.byteLength, bytes.byteLength);
  return { bytes, status: response.status, header: (name: string) => response.headers.get(name) };
}

export async function send(call: HttpRequest) {
  const { status, bytes, header } = await ask(call);
  return new Answer(status, new TextDecoder().decode(bytes), header);
}

export async function sendForBytes(call: HttpRequest) {
  const { status, bytes, header } = await ask(call);
  return new Answer(status, bytes, header);
}

export const abortReads = () => {};

export { Answer };
