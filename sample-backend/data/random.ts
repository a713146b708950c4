/** Plausible values that are the same at every start. */
export class Pick {
  private state: number;

  constructor(seed: string) {
    this.state = [...seed].reduce(
      (hash, letter) => Math.imul(hash ^ letter.charCodeAt(0), 16777619),
      2166136261,
    );
  }

  private next() {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let t = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  }

  /** A whole number, both ends included. */
  int = (from: number, to: number) => from + Math.floor(this.next() * (to - from + 1));
  one = <T>(list: readonly T[]): T => list[this.int(0, list.length - 1)];
  digits = (count: number) => Array.from({ length: count }, () => this.int(0, 9)).join('');
  chance = (part: number) => this.next() < part;

  name = () => `${this.one(FIRST_NAMES)} ${this.one(LAST_NAMES)}`;
  mobile = () => `9000${this.digits(6)}`;
  vehicleNumber = () =>
    `${this.one(['MH', 'DL', 'KA', 'TN', 'UP', 'GJ'])}${this.int(10, 49)}${this.one(['AB', 'CX', 'DK', 'EZ'])}${this.int(1000, 9999)}`;
}

const FIRST_NAMES = [
  ...[
    'Aarav',
    'Priya',
    'Mohammed Irfan',
    'Lakshmi',
    'Gurpreet',
    'Sunita',
    'Arjun',
    'Fatima',
    'Vikram',
    'Meenakshi',
  ],
  ...[
    'Joseph',
    'Kavita',
    'Rohit',
    'Ananya',
    'Balasubramanian',
    'Nisha',
    'Sanjay',
    'Deepika',
    'Harish',
    'Zoya',
  ],
];
const LAST_NAMES = [
  ...['Sharma', 'Iyer', 'Khan', 'Patel', 'Singh', 'Reddy', 'Das', 'Nair', 'Chatterjee', 'Kulkarni'],
  ...['Fernandes', 'Yadav', 'Venkataraghavan', 'Gupta', 'Joshi', 'Bhattacharya'],
];
export const CITIES = [
  ...['Mumbai', 'New Delhi', 'Bengaluru', 'Chennai', 'Hyderabad', 'Pune', 'Jaipur', 'Lucknow', 'Kochi'],
  ...['Ahmedabad', 'Kolkata', 'Thiruvananthapuram'],
];
export const INSURERS = [
  ...['Himadri General', 'Sagar Suraksha', 'Navratna Assurance', 'Vindhya General', 'Kaveri Insurance'],
  ...['Bharosa General', 'Aravalli Mutual', 'Samudra Cover and Reinsurance Company'],
];
export const LIFE_INSURERS = ['Jeevan Setu Life', 'Ashray Life', 'Nayi Disha Life', 'Sanchay Life'];
