import { randomBytes, randomInt } from 'node:crypto';

import settings from 'app-settings';

import { makePartner, makePartners, type Partner } from './data/partners';

/** Every sample partner's password and every one-time code: from the environment, else new at every start. */
const makeSecrets = () => ({
  password: process.env.SAMPLE_PASSWORD || `Aa1@${randomBytes(4).toString('hex')}`,
  code: process.env.SAMPLE_CODE || String(randomInt(100_000, 1_000_000)),
});

/** All that one backend remembers. */
export class Database {
  partners: Partner[] = [];
  private tokens = new Map<string, Partner>();
  private codesSent = new Set<string>();
  private kept = new Map<string, unknown>();
  /** By the last part of their address. */
  readonly files = new Map<string, Blob>();

  readonly secrets = makeSecrets();

  /** `print` tells the person at the keyboard what a phone would receive. */
  constructor(private print: (line: string) => void) {
    this.reset();
  }

  /** Forgets all that partners have changed, and who has signed in or up. */
  reset() {
    this.partners = makePartners(this.secrets.password);
    for (const memory of [this.tokens, this.codesSent, this.kept, this.files]) memory.clear();
  }

  /** By e-mail, mobile number or sample key. */
  find = (text: string) =>
    this.partners.find(({ key, user }) =>
      [key.toLowerCase(), user.mobile, user.email].includes(String(text).toLowerCase()),
    );

  partnerOf = (token?: string) => (token ? this.tokens.get(token) : undefined);

  signIn(partner: Partner) {
    const token = randomBytes(20).toString('hex');
    this.tokens.set(token, partner);
    return token;
  }

  signUp(fullName: string, mobile: string) {
    const [firstName, ...rest] = fullName.trim().split(/\s+/);
    const seed = {
      key: mobile,
      about: 'signed up',
      firstName,
      lastName: rest.join(' '),
      mobile,
      email: null,
      isNew: true,
    };
    const partner = makePartner(seed, this.partners.length + 1, randomBytes(20).toString('hex'));
    this.partners.push(partner);
    return partner;
  }

  sendCode(to: string) {
    this.codesSent.add(to);
    this.print(`One-time code for ${to}: ${this.secrets.code}`);
  }
  /** A code is good once. */
  useCode = (to: string, code: string) => code === this.secrets.code && this.codesSent.delete(to);

  /** Keeps a sent file and gives the address under which it can be seen from then on. */
  async store(file: File) {
    const name = `sent-${this.files.size + 1}`;
    this.files.set(name, new Blob([await file.arrayBuffer()], { type: file.type }));
    return `${settings.sites.files}/${name}`;
  }

  keep<T>(name: string, make: () => T): T {
    if (!this.kept.has(name)) this.kept.set(name, make());
    return this.kept.get(name) as T;
  }
}
