/** @jest-environment node */
import {fileLook} from './fileLook';

test.each([
  ['/files/scan.jpeg', undefined],
  ['/files/contract.final.pdf', 'pdffile1'],
  ['/files.v2/list', 'unknowfile1'],
  ['/files/photo.jpg?size=1', 'unknowfile1'],
  ['report.docx', 'wordfile1'],
])('%s is drawn as %s', (address, icon) => expect(fileLook(address)?.icon).toBe(icon));
