using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Dialog.ListCard01;

/// <summary>Every card, with the first of the rarest at the head, about which the guide talks.</summary>
public sealed class ListCard01DialogModelControlTypeTutorial(ListCard01Dialog.DialogArgs args) : ListCard01DialogModelControlBase(args)
{
    protected override IEnumerable<CardModel> Passing(SortSetting sort)
    {
        var cards = DomainModelManager.GetHasCardModelCollection();
        var first = cards.MaxBy(static card => card.Rarity);
        return cards.OrderBy(card => card != first);
    }
}
