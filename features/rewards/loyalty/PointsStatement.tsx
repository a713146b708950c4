import { ZVButton } from '../../../components/kit/ZVButton';
import { appConfig } from '../../../config/appConfig';
import { Events } from '../../../config/events';
import { numbers } from '../../../services/lists/generated';
import { reportEvent } from '../../../services/reportEvent';
import { getMonthNames } from '../../../utils/dates';
import { StatementPicker } from '../passbook/StatementPicker';
import { Panel } from './Panel';

const STATEMENT_MONTHS = numbers(1, 12, (month) => getMonthNames(month) ?? month);
const statementYears = () => numbers(2018, new Date().getFullYear(), String);

/** The points of one month as a document. */
export const PointsStatement = () => (
  <Panel>
    <StatementPicker
      years={statementYears()}
      monthsOf={() => STATEMENT_MONTHS}
      address={(code, { month, year }) =>
        `${appConfig.staticUrl.loyaltyPassbookDownload}?partner_code=${code}&month=${month}&year=${year}`
      }
    >
      {(download) => (
        <ZVButton
          value="Download Point"
          onPress={() => {
            download();
            reportEvent(Events.LOYALTY_LEADER_BOARD_PASSBOOK);
          }}
        />
      )}
    </StatementPicker>
  </Panel>
);
