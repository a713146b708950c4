/*
 * Runs three small reward games: a quiz, a wheel and scratch cards. Quiz and wheel each keep a
 * count of turns and a closing time under their own name; a handler asks closed first, pays any
 * coins through credit and then lets play count the turn. Scratch cards have no closing time, only
 * a mark on each card. Changes to a card last only if rows hands out the same objects again.
 */
import { fail, type Call, type Handlers } from '../call';
import { credit } from '../data/wallet';
import { FILES } from '../data/files';

/** How long a game stays closed once it has been played to its end. */
const PAUSE = 20_000;

/** A game that closes after its last turn and opens again by itself, never a moment early. */
const gameOf = ({ keep }: Call, name: string) => keep(name, () => ({ turns: 0, closedUntil: 0 }));
/**
 * Both fields are changed in place, so a handler must work on the object that gameOf returns and
 * not on a copy.
 */
type Game = ReturnType<typeof gameOf>;

/**
 * Returns undefined while the game is open, so callers can use the result both as a condition and
 * as the reply to send. A new game has closedUntil 0, which is long past, and is therefore open.
 */
const closed = ({ closedUntil }: Game) =>
  closedUntil > Date.now() ? { expiry_time: new Date(closedUntil).toISOString() } : undefined;

/**
 * With turns at 3, the first two calls only count; the third sets the count back to 0 and closes
 * the game for PAUSE milliseconds. Because the count is reset at closing, the next round starts
 * afresh without a timer.
 */
function play(game: Game, turns: number) {
  game.turns += 1;
  if (game.turns < turns) return;
  game.turns = 0;
  game.closedUntil = Date.now() + PAUSE;
}

/**
 * The text in right must equal one of the options letter for letter, since answers are compared as
 * text. Options may number from two to four; the missing ones are sent as undefined.
 */
const QUESTIONS = [
  {
    question: 'Which cover pays for damage to your own car?',
    options: ['Third party', 'Own damage', 'Personal accident', 'Roadside help'],
    right: 'Own damage',
    message: 'Right: own damage cover pays for it.',
  },
  {
    question: 'Within how many days is a lapsed no-claim bonus lost?',
    options: ['30', '90'],
    right: '90',
  },
  {
    question: 'What does a term plan pay if the insured person outlives the term?',
    options: ['The sum insured', 'Nothing', 'Half of the premiums'],
    right: 'Nothing',
    message: 'A plain term plan pays nothing then.',
  },
];

/**
 * Ids run from 71 to 76 by position, so a new entry in the middle renumbers those after it. An
 * entry with neither coins nor isVoucher wins nothing.
 */
const WHEEL = [
  { name: '50 Coins', coins: 50 },
  { name: 'Better Luck Next Time' },
  { name: '10% off headphones', isVoucher: true },
  { name: '100 Coins', coins: 100 },
  { name: 'Gift card of ₹250', isVoucher: true },
  { name: '25 Coins', coins: 25 },
].map((reward, i) => ({ ...reward, id: 71 + i }));

const OFFERS = [
  ['COIN', '100 coins'],
  ['BETTER_LUCK_NEXT_TIME', 'Better luck next time'],
  ['DIAMOND', '5 diamonds'],
  ['OFFER', 'Flat 20% off on your next order of travel bags and accessories'],
  ['COIN', '25 coins'],
];

/**
 * Codes start at CARD101, and CARD102 is already scratched, so that both states can be seen from
 * the start.
 */
const scratchCards = ({ rows }: Call) =>
  rows(
    (_, i) => ({
      scratch_card_unique_code: `CARD${101 + i}`,
      offer_flag: OFFERS[i % OFFERS.length][0],
      offer_name: OFFERS[i % OFFERS.length][1],
      image_url: FILES.offer,
      is_scratched: i === 1,
    }),
    { list: 'getScratchCard', count: 5 },
  );

/**
 * Throws for an unknown code, so callers can change the returned card at once.
 */
function findCard(call: Call, code: string) {
  const card = scratchCards(call).find(({ scratch_card_unique_code }) => scratch_card_unique_code === code);
  if (!card) throw fail(400, { detail: ['There is no such card.'] });
  return card;
}

export const gamesHandlers: Handlers = {
  loyalty: {
    // While the quiz is closed, the reply is an object with expiry_time in place of the list.
    // Otherwise the number of turns played picks the active question: after one answer,
    // question-2.
    getQuizQuestions(call) {
      const quiz = gameOf(call, 'quiz');
      return (
        closed(quiz) ??
        QUESTIONS.map(({ question, options }, i) => ({
          _id: `question-${i + 1}`,
          question,
          ...{ option_a: options[0], option_b: options[1], option_c: options[2], option_d: options[3] },
          is_active: i === quiz.turns,
        }))
      );
    },
    verifyQuizAnswer(call) {
      const quiz = gameOf(call, 'quiz');
      const { question_id, selected_answer } = call.body;
      const asked = QUESTIONS.find((_, i) => question_id === `question-${i + 1}`);
      // This comes before credit, so a closed quiz pays no coins.
      if (!asked || closed(quiz)) return fail(400, { detail: ['This question is closed.'] });
      const isRight = selected_answer === asked.right;
      if (isRight) credit(call, 'Daily Quiz', 100);
      // A wrong answer uses up a turn just as a right one does.
      play(quiz, QUESTIONS.length);
      return { answer_status: isRight ? 'CORRECT' : 'WRONG', message: asked.message };
    },
    // Shows only id and name; coins and vouchers stay on the server until submitSpin.
    spinData(call) {
      const wait = closed(gameOf(call, 'wheel'));
      return wait
        ? { message: 'No spins left for today.', ...wait }
        : WHEEL.map(({ id, name }) => ({ id, name }));
    },
    submitSpin(call) {
      const wheel = gameOf(call, 'wheel');
      const reward = WHEEL.find(({ id }) => id === call.body.id);
      if (!reward || closed(wheel)) return fail(400, { detail: ['No spins left for today.'] });
      if (reward.coins) credit(call, 'Spin To Win', reward.coins);
      // The second spin closes the wheel.
      play(wheel, 2);
      return reward.isVoucher ? { redemption_url: FILES.voucher } : {};
    },
    // Counts the cards still to be scratched, which is four out of five at first.
    scratchCount: (call) => ({
      scratch_card_count: scratchCards(call).filter(({ is_scratched }) => !is_scratched).length,
    }),
    getScratch: (call) => ({ data: scratchCards(call) }),
    updateScratchCard: (call) =>
      Object.assign(findCard(call, call.params.scratch_card_unique_codes), call.body),
  },
  zovimoV1: {
    getScratchCard: scratchCards,
    updateScratchCardNew(call) {
      findCard(call, call.body.scratch_card_unique_code).is_scratched = true;
      return {};
    },
  },
};
