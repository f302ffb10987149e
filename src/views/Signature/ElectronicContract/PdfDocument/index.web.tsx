import {WebContent} from '@/components/WebContent';
import type {PdfDocumentProps} from './types';

/** The browser draws such documents by itself. */
export const PdfDocument = (props: PdfDocumentProps) => <WebContent {...props} />;
