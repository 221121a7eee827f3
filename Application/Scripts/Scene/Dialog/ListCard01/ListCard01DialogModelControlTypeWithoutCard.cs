/*
 * Lists cards of all heroes and extends the base marks by comparing each card with the deck and
 * the excluded heroes.
 */
namespace Pelso.Scene.Dialog.ListCard01;

/// <summary>For a support's place: every card is marked by how it stands to the deck.</summary>
public sealed class ListCard01DialogModelControlTypeWithoutCard(ListCard01Dialog.DialogArgs args) : ListCard01DialogModelControlBase(args)
{
    protected override ListCard01DialogData SetCardStatus(CardModel card)
    {
        var entry = base.SetCardStatus(card);
        // The place may be empty; OfType drops the null that Append then adds.
        var deck = DialogArgs.JoinedCards.Append(DialogArgs.CardModel).OfType<CardModel>().ToList();
        var isJoin = deck.Exists(held => held.CardId == card.CardId);
        // IsJoin replaces the base value, so a removable card is marked as joined yet stays free
        // to pick, unless its hero is excluded. A card in the deck is never also marked as the
        // same character.
        return entry with
        {
            IsExclusion = entry.IsExclusion || DialogArgs.ExclusionCharas.Exists(chara => IsOf(card, chara)),
            IsJoin = isJoin, IsSameCharacter = !isJoin && deck.Exists(held => IsOf(card, held.CharaModel.Chara)),
        };
    }
}
