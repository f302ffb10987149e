import type {UseFormReturn} from 'react-hook-form';
import type {BusinessDetail} from '@/api/types/member';
import {RowForm} from '@/components/RowForm';
import {formatMessage, labelOf, type TextId} from '@/services/text';
import type {ManagerEntry} from './company';
import {ROLES, type Role, roleEnum} from './RolePicker';

type Props = {form: UseFormReturn<ManagerEntry>; company: BusinessDetail; role: Role};

const fixed = (label: string, text = '') => ({kind: 'custom' as const, label, children: text});

/** Who applies, and for which company. Only a manager has something to type: the rest is on record. */
export function LegalRepAuthForm({form, company, role}: Props) {
  const text = (id: TextId) => formatMessage({id});
  const nameLabel = labelOf(ROLES[role].name, 'electronicSignature.name._');
  const idLabel = labelOf(ROLES[role].name, 'electronicSignature.credentials.num');
  const idType = fixed(
    text('electronicSignature.credentials.type'),
    text('electronicSignature.Certification.ID_card'),
  );
  return (
    <RowForm
      form={form}
      cards={[
        {
          title: labelOf(ROLES[role].name, 'electronicSignature.info._'),
          rows:
            role === roleEnum.manager
              ? [
                  idType,
                  {
                    name: 'transactorName',
                    label: nameLabel,
                    placeholder: text('electronicSignature.Manager.ple_name'),
                  },
                  {
                    name: 'transactorIdNumber',
                    label: idLabel,
                    placeholder: text('electronicSignature.Manager.ple_ID_num'),
                  },
                ]
              : [
                  idType,
                  fixed(nameLabel, company.legalPersonName),
                  fixed(idLabel, company.legalPersonIdentityCard),
                ],
        },
        {
          title: text('electronicSignature.info.unit'),
          rows: [
            fixed(text('electronicSignature.info.unit'), company.name),
            fixed(text('electronicSignature.code.Unified_social_credit'), company.unifiedCreditCode),
          ],
        },
      ]}
    />
  );
}
