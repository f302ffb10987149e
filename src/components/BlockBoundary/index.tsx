import {Component, type ReactNode} from 'react';

type Props = {
  children: ReactNode;
  /** What the block shows: after a failure it gets another try when this changes. */
  of?: unknown;
  /** Closes what has failed, for example an overlay. */
  onFail?: (error: unknown) => void;
};

type State = {hasFailed: boolean; of: unknown};

/** Keeps the failure of one block, or one overlay, to itself: it is left out, and the page around it stands. */
export class BlockBoundary extends Component<Props, State> {
  state: State = {hasFailed: false, of: this.props.of};

  static getDerivedStateFromError = () => ({hasFailed: true});

  static getDerivedStateFromProps = ({of}: Props, old: State) =>
    Object.is(of, old.of) ? null : {hasFailed: false, of};

  componentDidCatch(error: unknown) {
    console.error(error);
    this.props.onFail?.(error);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
