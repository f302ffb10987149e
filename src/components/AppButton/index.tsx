/*
 * Narrows the general `StyledButton` to three types and gives it the look from `appButtonStyles`.
 */
import {type AppButtonProps, StyledButton} from './StyledButton';
import {appButtonStyles} from './styles';

export {type AppButtonProps, appButtonStyles, StyledButton};

/** The button of the member's pages. */
export function AppButton(props: AppButtonProps<'primary' | 'elegant' | 'pure'>) {
  return <StyledButton look={appButtonStyles} {...props} />;
}
