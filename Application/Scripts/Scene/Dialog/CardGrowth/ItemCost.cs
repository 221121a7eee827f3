namespace Pelso.Scene.Dialog;

/// <summary>An item with the two counts that are written beside it.</summary>
public sealed record ItemCost(ItemModel ItemModel, int First, int Second, bool IsShort)
{
    public static ItemCost OwnedOfNeeded(ItemModel item, int needed) => new(item, item.Num, needed, item.Num < needed);
    public static ItemCost NeededOfOwned(ItemModel item, int needed) => new(item, needed, item.Num, item.Num < needed);
}
