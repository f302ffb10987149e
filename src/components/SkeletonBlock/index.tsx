import {Card} from './Card';
import {Avatar, Block, type BlockProps, List, Vertical} from './shapes';

/** Grey shapes that stand where a page's content will be. */
export const SkeletonBlock = (props: BlockProps) => <Block {...props} />;

SkeletonBlock.Avatar = Avatar;
SkeletonBlock.List = List;
SkeletonBlock.Vertical = Vertical;
SkeletonBlock.Card = Card;
