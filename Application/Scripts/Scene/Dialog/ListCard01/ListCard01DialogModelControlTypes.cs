/*
 * Variants of the card list's model, told apart by the steps of the shared base that they
 * override: the key for the sort and filter setting, the type query, a card's status or the whole
 * sequence of cards. The first overrides nothing and so lists cards just as the base does.
 */
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Dialog.ListCard01;

public sealed class ListCard01DialogModelControlTypeAll(ListCard01Dialog.DialogArgs args) : ListCard01DialogModelControlBase(args);

/// <summary>One hero's cards.</summary>
public sealed class ListCard01DialogModelControlTypeCharacterExtract(ListCard01Dialog.DialogArgs args) : ListCard01DialogModelControlBase(args)
{
    protected override string SortFilterKey => PelsoLocalSaveKey.ListCard01DialogTypeCharacter;
    protected override bool SetTypeQuery(CardModel card) => IsOf(card, DialogArgs.Chara);
}

/// <summary>For a support's place: every card is marked by how it stands to the deck.</summary>
public sealed class ListCard01DialogModelControlTypeWithoutCard(ListCard01Dialog.DialogArgs args) : ListCard01DialogModelControlBase(args)
{
    protected override ListCard01DialogData SetCardStatus(CardModel card)
    {
        var entry = base.SetCardStatus(card);
        // OfType drops nulls, so the comparisons below can read CardId and CharaModel without a
        // check.
        var deck = DialogArgs.JoinedCards.Append(DialogArgs.CardModel).OfType<CardModel>().ToList();
        var isJoin = deck.Exists(held => held.CardId == card.CardId);
        // Exclusions are only added to those of the base. With card 10 of one hero in the deck,
        // card 10 gets IsJoin and that hero's card 11 gets IsSameCharacter; no card gets both.
        return entry with
        {
            IsExclusion = entry.IsExclusion || DialogArgs.ExclusionCharas.Exists(chara => IsOf(card, chara)),
            IsJoin = isJoin, IsSameCharacter = !isJoin && deck.Exists(held => IsOf(card, held.CharaModel.Chara)),
        };
    }
}

/// <summary>Every card, with the first of the rarest at the head, about which the guide talks.</summary>
public sealed class ListCard01DialogModelControlTypeTutorial(ListCard01Dialog.DialogArgs args) : ListCard01DialogModelControlBase(args)
{
    protected override IEnumerable<CardModel> Passing(SortSetting sort)
    {
        var cards = DomainModelManager.GetHasCardModelCollection();
        var first = cards.MaxBy(static card => card.Rarity);
        // False sorts before true and OrderBy is stable, so one card moves to the head and the
        // others keep their order; the sort setting plays no part.
        return cards.OrderBy(card => card != first);
    }
}
