import { type Load, useLoad } from '@/components/useLoad';
import { memberCardService, type UserCardInfo } from '@/services/memberCard';
import { useAsk, useStore } from '@/store/hooks';
import { succeeded, success } from '@/utils/apiResponse';

export interface Membership {
  /** This card, when the member holds or held it. */
  held: UserCardInfo | null;
  /** The title of another card that holds at present. */
  other?: string;
}

/** What the member holds beside a card on sale; a guest holds nothing. */
export function useMembership(cardId: number): Load<Membership> {
  const ask = useAsk();
  const login = useStore(state => state.user.login);
  return useLoad<Membership>(
    async signal => {
      if (!login) return success({ held: null });
      const [assets, own] = await Promise.all([
        ask({ type: 'user/assetsInfo' }),
        memberCardService.myCard({ member_card_id: cardId }, { signal }),
      ]);
      if (!succeeded(assets)) return { ...assets, result: null };
      if (own.code !== 0) return { ...own, result: null };
      const current = assets.result.member_card;
      const other = current && current.member_card_id !== cardId ? (current.title ?? undefined) : undefined;
      if (!own.result) return { ...own, result: { held: null, other } };
      const { member_card_user_id } = own.result;
      const info = await memberCardService.userCardInfo({ member_card_user_id }, { signal });
      return { ...info, result: info.result && { held: info.result, other } };
    },
    { subject: `${cardId}_${login}`, onReturn: true, quiet: true },
  );
}
