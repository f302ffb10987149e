import {PagedList} from '@/components/PagedList';
import {formatMessage} from '@/services/text';
import {PICTURE_HOST} from '@/settings';
import {PosterPage} from '../PosterPage';
import {DealCard} from './DealCard';
import {loadDeals, type RecentDealRecord} from './deals';

/** What others have ordered lately. */
export default function RecentDeal() {
  return (
    <PosterPage
      title={formatMessage({id: 'recentDeal.title'})}
      picture={`${PICTURE_HOST}/recent-deals.png`}
      fadeOver={150}
    >
      {list => (
        <PagedList
          {...list}
          ask={loadDeals}
          question={[]}
          row={dealRow}
          separator={8}
          empty={formatMessage({id: 'recentDeal.listEmptyComponent'})}
          endText=""
          placeholder={null}
          canPull={false}
        />
      )}
    </PosterPage>
  );
}

const dealRow = (deal: RecentDealRecord, index: number) => <DealCard deal={deal} isLatest={index === 0} />;
